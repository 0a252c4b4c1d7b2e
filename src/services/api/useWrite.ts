import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { settleWithin } from '../settleWithin';
import { getErrorCode } from './errors';
import { type Happening, happened, type Subject } from './happened';

type Changes = Happening | readonly Happening[] | { [Change in Happening]?: Subject };

type Write<Result, Input> = {
  /** What the write may change, so that the reads which tell of it are made anew. 'nothing' is for calls that only ask. */
  changes: 'nothing' | Changes | ((input: Input, result?: Result) => 'nothing' | Changes);
  /**
   * After a lost answer: asks the server, past the cache that a later press may have changed, whether it has done what
   * was wanted, and gives the answer that got lost. With undefined the write fails.
   */
  wasDone?: (input: Input) => Result | undefined | Promise<Result | undefined>;
  /** In place of `wasDone`: the server takes a second call with the same input for the first, so it is simply repeated. */
  isRepeatable?: true;
  /** What is written to. Writes to the same thing reach the server one after the other, so that the last press holds. */
  thing?: (input: Input) => string;
  /** The write is pending until the screens have their new answers. */
  endsWhenShown?: boolean;
};

/** Without a network the person shouldn't wait long to hear so. */
const PATIENCE_MS = 5000;

async function readAgain<Result, Input>({ changes }: Write<Result, Input>, input: Input, result?: Result) {
  const changed = typeof changes === 'function' ? changes(input, result) : changes;
  if (changed === 'nothing') return;
  if (typeof changed === 'string') return happened(changed);
  const subjects: [string, Subject][] = Array.isArray(changed)
    ? changed.map((change) => [change, {}])
    : Object.entries(changed);
  await Promise.all(subjects.map(([change, subject]) => happened(change as Happening, subject)));
}

async function judge<Result>(ask: () => Result | undefined | Promise<Result | undefined>) {
  try {
    return { result: await ask() };
  } catch (error) {
    return { refusal: getErrorCode(error) ? error : undefined };
  }
}

const lastWriteTo = new Map<string, Promise<unknown>>();

/** Waits for the earlier writes to the same thing. */
function inTurn<Result>(thing: string, call: () => Promise<Result>) {
  const earlier = lastWriteTo.get(thing);
  const own = (earlier ? earlier.then(call, call) : call()).finally(() => {
    if (lastWriteTo.get(thing) === own) lastWriteTo.delete(thing);
  });
  lastWriteTo.set(thing, own);
  return own;
}

/** Makes the options of a mutation those of a write. Screens take `useWrite`. */
export function asWrite<Result, Failure, Input, Context>(
  { mutationFn, onSettled, ...options }: UseMutationOptions<Result, Failure, Input, Context>,
  write: Write<Result, Input>,
): UseMutationOptions<Result, Failure, Input, Context> {
  return {
    ...options,
    mutationFn(input, context) {
      const call = () => mutationFn?.(input, context) as Promise<Result>;
      async function carryOut() {
        try {
          return await call();
        } catch (error) {
          if (getErrorCode(error)) throw error;
          const verdict = await settleWithin(
            PATIENCE_MS,
            judge(() => (write.isRepeatable ? call() : write.wasDone?.(input))),
          );
          if (verdict?.result !== undefined) return verdict.result;
          // Before the failure is told: the next press is made by what the screen shows then.
          await settleWithin(PATIENCE_MS, readAgain(write, input));
          throw verdict?.refusal ?? error;
        }
      }
      const thing = write.thing?.(input);
      return thing === undefined ? carryOut() : inTurn(thing, carryOut);
    },
    // Reading comes last: what the callbacks write into a held answer would make it count as fresh.
    async onSettled(result, error, input, ...rest) {
      await onSettled?.(result, error, input, ...rest);
      // The last of several quick writes reads for all: an answer between two of them would show the older wish.
      const isFollowed = lastWriteTo.has(write.thing?.(input) ?? '');
      const reading = isFollowed ? undefined : readAgain(write, input, result);
      if (write.endsWhenShown && !error) await reading;
    },
  };
}

/**
 * Every call that changes something on the server goes through here. Whatever becomes of it, the screens then show how
 * things stand; and an answer that got lost is no failure, where the reads tell that the wish was fulfilled.
 */
export const useWrite = <Result, Failure, Input, Context>(
  options: UseMutationOptions<Result, Failure, Input, Context>,
  write: Write<Result, Input>,
) => useMutation(asWrite(options, write));
