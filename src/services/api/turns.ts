type Queue = {
  /** The writes that have no outcome yet. */
  length: number;
  /** Settles with the last of them. */
  end: Promise<void>;
  /** What earlier writes have left to the last one to read. */
  unread: (() => Promise<unknown>)[];
};

/** By the thing that is written to. The query library's `scope` is set before a press tells which thing that is. */
const queues = new Map<string, Queue>();

/** Waits for the earlier writes to the same thing. */
export function inTurn<Result>(thing: string | undefined, write: () => Promise<Result>) {
  if (thing === undefined) return write();
  const queue = queues.get(thing) ?? { length: 0, end: Promise.resolve(), unread: [] };
  queues.set(thing, queue);
  queue.length += 1;
  const outcome = queue.end.then(write).finally(() => {
    queue.length -= 1;
  });
  queue.end = outcome.then(
    () => {},
    () => {},
  );
  return outcome;
}

/**
 * The last of several quick writes reads for all: an answer between two of them would show the older wish.
 * One that reads while it is under way counts itself out.
 */
export async function readAfterTurns(thing: string | undefined, read: () => Promise<unknown>, isUnderWay = false) {
  const queue = queues.get(thing ?? '');
  if (queue && queue.length > Number(isUnderWay)) queue.unread.push(read);
  else await Promise.all([...(queue?.unread.splice(0) ?? []), read].map((each) => each()));
}
