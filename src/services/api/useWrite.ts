import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { getSession } from '../session/session';
import { settleWithin } from '../settleWithin';
import { getErrorCode } from './errors';
import { type Happening, happened, type Subject } from './happened';
import { asOneCall } from './oneCall';
import { inTurn, readAfterTurns } from './turns';

type Changes = Happening | readonly Happening[] | { [Change in Happening]?: Subject };

type Write<Result, Input> = {
  /** What the write may change, so that the reads which tell of it are made anew. 'nothing' is for calls that only ask. */
  changes: 'nothing' | Changes | ((input: Input, result?: Result) => 'nothing' | Changes);
  /** False for what isn't our server's, which takes a repeated call for the first one: a card reader asks for the card. */
  isRepeatable?: boolean;
  /**
   * After a lost answer that no repetition has brought either: asks the server, past the cache that a later press may
   * have changed, whether it has done what was wanted, and gives the answer. With undefined the write fails.
   */
  wasDone?: (input: Input) => Result | undefined | Promise<Result | undefined>;
  /** What is written to. Writes to the same thing reach the server one after the other, so that the last press holds. */
  thing?: (input: Input) => string;
  /** The write is pending until the screens have their new answers. */
  endsWhenShown?: boolean;
};

/** Without a network the person shouldn't wait long to hear so. */
const PATIENCE_MS = 5000;
const RETRY_DELAY_MS = 1000;

async function readAgain<Result, Input>({ changes }: Write<Result, Input>, input: Input, result?: Result) {
  const changed = typeof changes === 'function' ? changes(input, result) : changes;
  if (changed === 'nothing') return;
  if (typeof changed === 'string') return happened(changed);
  const subjects: [string, Subject][] = Array.isArray(changed)
    ? changed.map((change) => [change, {}])
    : Object.entries(changed);
  await Promise.all(subjects.map(([change, subject]) => happened(change as Happening, subject)));
}

/** What the server says to a call, or undefined when it says nothing. */
async function answerOf<Result>(
  call: () => Result | Promise<Result>,
): Promise<{ result?: Result; refusal?: unknown } | undefined> {
  try {
    return { result: await call() };
  } catch (error) {
    return getErrorCode(error) ? { refusal: error } : undefined;
  }
}

type Retry<Failure> = UseMutationOptions<unknown, Failure>['retry'];

/** Tries as often as the options say, before the next write to the same thing has its turn. */
async function callPatiently<Result, Failure>(call: () => Promise<Result>, retry: Retry<Failure>, failures = 0) {
  try {
    return await call();
  } catch (error) {
    if (typeof retry !== 'function' || !retry(failures, error as Failure)) throw error;
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS * 2 ** failures));
    return callPatiently(call, retry, failures + 1);
  }
}

/** Makes the options of a mutation those of a write. Screens take `useWrite`. */
export function asWrite<Result, Failure, Input, Context>(
  { mutationFn, onSettled, retry, ...options }: UseMutationOptions<Result, Failure, Input, Context>,
  write: Write<Result, Input>,
): UseMutationOptions<Result, Failure, Input, Context> {
  const readWhenDone = (input: Input, result?: Result) =>
    readAfterTurns(write.thing?.(input), () => readAgain(write, input, result));

  return {
    ...options,
    async mutationFn(input, context) {
      const { generation } = getSession();
      const hasSessionEnded = () => getSession().generation !== generation;
      const sent = asOneCall(input);
      const calls: Promise<Result>[] = [];

      async function call() {
        // Whoever has signed in meanwhile did not press this.
        if (hasSessionEnded()) throw new Error('The session of this write has ended');
        const answer = mutationFn?.(sent, context) as Promise<Result>;
        calls.push(answer);
        return answer;
      }

      async function findOut() {
        const repeated = write.isRepeatable === false ? undefined : await answerOf(call);
        if (repeated && !repeated.refusal) return repeated;
        const judged = await answerOf(() => write.wasDone?.(input));
        return judged?.result === undefined ? repeated : judged;
      }

      let isLost = false;
      async function carryOut() {
        try {
          return await callPatiently(call, retry);
        } catch (error) {
          if (getErrorCode(error) || hasSessionEnded()) throw error;
          isLost = true;
          const outcome = await settleWithin(PATIENCE_MS, findOut());
          if (!outcome || outcome.refusal) throw outcome?.refusal ?? error;
          return outcome.result as Result;
        }
      }

      try {
        return await inTurn(write.thing?.(input), calls, carryOut);
      } catch (error) {
        if (isLost) {
          // Before the failure is told: the next press is made by what the screen shows then.
          await settleWithin(PATIENCE_MS, readWhenDone(input));
          // The server may still get to a call that was given up.
          calls.at(-1)?.then(
            () => readWhenDone(input),
            () => {},
          );
        }
        throw error;
      }
    },
    // Reading comes last: what the callbacks write into a held answer would make it count as fresh.
    async onSettled(result, error, input, ...rest) {
      await onSettled?.(result, error, input, ...rest);
      const reading = readWhenDone(input, result);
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
