// A mutex for each thing that is written to: writes to it run one after the other.

type Queue = {
  /** The writes that have no outcome yet. */
  length: number;
  /** Settles with the last of them. */
  end: Promise<void>;
  /** The refetches that earlier writes have left to the last one. */
  unread: (() => Promise<unknown>)[];
};

/** By the thing that is written to. TanStack Query's `scope` is set before a press tells which thing that is. */
const queues = new Map<string, Queue>();

function queueOf(thing: string) {
  const queue = queues.get(thing) ?? { length: 0, end: Promise.resolve(), unread: [] };
  queues.set(thing, queue);
  return queue;
}

/** Waits for the earlier writes to the same things. */
export function inTurn<Result>(things: string[], write: () => Promise<Result>) {
  if (things.length === 0) return write();
  const taken = things.map(queueOf);
  for (const queue of taken) queue.length += 1;
  const outcome = Promise.all(taken.map(({ end }) => end))
    .then(write)
    .finally(() => {
      for (const queue of taken) queue.length -= 1;
    });
  const end = outcome.then(
    () => {},
    () => {},
  );
  for (const queue of taken) queue.end = end;
  return outcome;
}

/**
 * The last of several quick writes refetches for all: an answer between two of them would show the older state. A write
 * that is still under way says so, and doesn't wait for itself.
 */
export async function readAfterTurns(things: string[], read: () => Promise<unknown>, isUnderWay = false) {
  const taken = things.map(queueOf);
  const busy = taken.find(({ length }) => length > Number(isUnderWay));
  if (busy) busy.unread.push(read);
  else await Promise.all([...taken.flatMap(({ unread }) => unread.splice(0)), read].map((each) => each()));
}
