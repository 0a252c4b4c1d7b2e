type Queue = {
  /** The writes that have no outcome yet. */
  length: number;
  /** Settles when nothing that was sent can reach the server any more. */
  end: Promise<void>;
  /** What earlier writes have left to the last one to read. */
  unread: (() => Promise<unknown>)[];
};

/** By the thing that is written to. */
const queues = new Map<string, Queue>();

/** Waits for the earlier writes to the same thing, and for all `calls` that they have made. */
export function inTurn<Result>(thing: string | undefined, calls: Promise<unknown>[], write: () => Promise<Result>) {
  if (thing === undefined) return write();
  const queue = queues.get(thing) ?? { length: 0, end: Promise.resolve(), unread: [] };
  queues.set(thing, queue);
  queue.length += 1;
  const outcome = queue.end.then(write).finally(() => {
    queue.length -= 1;
  });
  queue.end = outcome
    .catch(() => {})
    .then(() => Promise.allSettled(calls))
    .then(() => {});
  return outcome;
}

/** The last of several quick writes reads for all: an answer between two of them would show the older wish. */
export async function readAfterTurns(thing: string | undefined, read: () => Promise<unknown>) {
  const queue = queues.get(thing ?? '');
  if (queue?.length) queue.unread.push(read);
  else await Promise.all([...(queue?.unread.splice(0) ?? []), read].map((each) => each()));
}
