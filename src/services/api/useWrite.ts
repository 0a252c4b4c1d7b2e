// 1. `wishes.ts` shows the write on the screen at once (optimistic update).
// 2. `turns.ts` makes it wait for earlier writes to the same thing.
// 3. `trpc.ts` sends it with the idempotency key of `oneCall.ts`, and again each second while calls get lost.
// 4. `wishes.ts` keeps what has come true, or takes it back. Then the caller's `onSuccess` or `onError` runs.
// 5. `happened.ts` invalidates the reads that `staleReads.ts` lists, and refetches those on the screen.
// A failure is told at once if the server refuses or there is no network, else after 10 s, or about 30 if calls hang.
import { onlineManager, type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { identityOf } from '../session/authStorage';
import { getSession } from '../session/session';
import { settleWithin } from '../settleWithin';
import { getErrorCode, isTimeout, SenderHasLeft } from './errors';
import { type Happening, happened, type Subject } from './happened';
import { asOneCall } from './oneCall';
import { keepsOurRules } from './transport';
import { inTurn, readAfterTurns } from './turns';
import { type Drawing, showWish } from './wishes';

type Changes = Happening | readonly Happening[] | { [Change in Happening]?: Subject };

type Write<Result, Input> = {
  /** What the write may change: the reads that show it are refetched. 'nothing' is for calls that only ask. */
  changes: 'nothing' | Changes | ((input: Input, result?: Result) => 'nothing' | Changes);
  /**
   * The optimistic update: how the reads look with the write, from the press on. If it fails they go back.
   * Only the server's answer brings a `result`: for what is not known before, or must not show.
   */
  shows?: (input: Input, result?: Result) => Drawing[];
  /** False where a lost call must not be repeated. Our server recognises it; a card reader asks for the card anew. */
  isRepeatable?: boolean;
  /** What is written to. Writes to the same thing reach the server one after the other, so that the last press holds. */
  thing?: (input: Input) => string | string[];
  /** The write is pending until the screens have their new answers. */
  endsWhenShown?: boolean;
};

/**
 * A phone that changes from Wi-Fi to mobile hears nothing for up to ten seconds, and everything that it sends meanwhile
 * fails at once. Tests, whose networks don't come back by themselves, have less patience.
 */
export const patience = { pauseMs: 1000, silenceMs: 9000, readsMs: 2000 };

async function readAgain<Result, Input>({ changes }: Write<Result, Input>, input: Input, result?: Result) {
  const changed = typeof changes === 'function' ? changes(input, result) : changes;
  if (changed === 'nothing') return;
  if (typeof changed === 'string') return happened(changed);
  const subjects: [string, Subject][] = Array.isArray(changed)
    ? changed.map((change) => [change, {}])
    : Object.entries(changed);
  await Promise.all(subjects.map(([change, subject]) => happened(change as Happening, subject)));
}

type Call<Result, Failure> = {
  send: () => Promise<Result>;
  /** Whether the server has given no answer, but may have done the work. */
  isInDoubt: (error: unknown) => boolean;
  retry: UseMutationOptions<unknown, Failure>['retry'];
  read: () => Promise<unknown>;
};

const pause = () => new Promise((resolve) => setTimeout(resolve, patience.pauseMs));

/** The last write that got no answer. The next one in its queue doesn't wait for the same network all over again. */
let lastLoss: { silentSince: number; at: number } | undefined;

/**
 * Returns a function that gets the error of each lost call, and says whether the network has been silent too long. The
 * phone's own clock may be put back meanwhile.
 */
function measureSilence() {
  const startedAt = performance.now();
  const isGoingOn = lastLoss && startedAt - lastLoss.at < patience.pauseMs / 4;
  let silentSince = isGoingOn ? lastLoss?.silentSince : undefined;
  let losses = 0;
  let hasWaited = false;

  return (error: unknown) => {
    silentSince ??= isTimeout(error) ? startedAt : performance.now();
    lastLoss = { silentSince, at: performance.now() };
    losses += 1;
    // One timeout is longer than `silenceMs`, but the network may be back by now: after the first there is another try.
    const isFirstWait = isTimeout(error) && !hasWaited;
    hasWaited ||= isFirstWait;
    return losses > 1 && !isFirstWait && performance.now() - silentSince >= patience.silenceMs;
  };
}

/** Retries a call until the server answers it, or until the network has been silent for too long. */
async function sendUntilAnswered<Result, Failure>({ send, isInDoubt, retry, read }: Call<Result, Failure>) {
  const isSilentForTooLong = measureSilence();
  let isLastTry = false;
  for (let failures = 0; ; failures += 1) {
    try {
      const result = await send();
      lastLoss = undefined;
      return result;
    } catch (error) {
      const isWanted = typeof retry === 'function' && retry(failures, error as Failure);
      if (!isWanted && !isInDoubt(error)) throw error;
      const isEnding = isSilentForTooLong(error) && !isWanted;
      if (isLastTry || (isEnding && isTimeout(error))) throw error;
      isLastTry = isEnding;
      // The last try waits for the reads, which are retried too: their answer shows that the network is back.
      if (isLastTry) await Promise.all([pause(), settleWithin(patience.readsMs, read())]);
      else if (!isTimeout(error)) await pause();
    }
  }
}

/** Whose session it is. A visitor has none. */
function findSender() {
  const { auth } = getSession();
  return auth ? identityOf(auth) : undefined;
}

/** Makes the options of a mutation those of a write. Screens take `useWrite`. */
export function asWrite<Result, Failure, Input, Context>(
  { mutationFn, onError, onSettled, retry, ...options }: UseMutationOptions<Result, Failure, Input, Context>,
  write: Write<Result, Input>,
): UseMutationOptions<Result, Failure, Input, Context> {
  const thingsOf = (input: Input) => [write.thing?.(input) ?? []].flat();
  const readInTurn = (input: Input, result?: Result, whileUnderWay = false) =>
    readAfterTurns(thingsOf(input), () => readAgain(write, input, result), whileUnderWay);

  return {
    ...options,
    mutationFn(input, context) {
      const sender = findSender();
      const hasSenderLeft = () => findSender() !== sender;
      const sent = asOneCall(input);
      let mayHaveArrived = false;

      const call: Call<Result, Failure> = {
        async send() {
          // Whoever has signed in meanwhile did not press this.
          if (hasSenderLeft()) throw new SenderHasLeft();
          mayHaveArrived ||= onlineManager.isOnline();
          return mutationFn?.(sent, context) as Promise<Result>;
        },
        isInDoubt: (error) =>
          mayHaveArrived && write.isRepeatable !== false && keepsOurRules() && !getErrorCode(error) && !hasSenderLeft(),
        retry,
        read: () => readInTurn(input, undefined, true),
      };
      const end = showWish(write.shows?.(input) ?? []);
      return inTurn(thingsOf(input), () => sendUntilAnswered(call))
        .then(
          (result) => {
            end(write.shows?.(input, result));
            return result;
          },
          (error) => {
            end();
            throw error;
          },
        )
        .finally(() => {
          if (sender && hasSenderLeft()) throw new SenderHasLeft();
        });
    },
    onError: onError && ((error, ...rest) => (error instanceof SenderHasLeft ? undefined : onError(error, ...rest))),
    // Invalidating comes last: a read into which the callbacks write counts as fresh again.
    async onSettled(result, error, input, ...rest) {
      await onSettled?.(result, error, input, ...rest);
      const reading = readInTurn(input, result);
      if (write.endsWhenShown && !error) await reading;
    },
  };
}

/** Every call that changes something on the server goes through here, in the steps at the top of this file. */
export const useWrite = <Result, Failure, Input, Context>(
  options: UseMutationOptions<Result, Failure, Input, Context>,
  write: Write<Result, Input>,
) => useMutation(asWrite(options, write));
