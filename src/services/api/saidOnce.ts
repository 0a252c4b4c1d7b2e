import type { QueryKey, UseMutationOptions } from '@tanstack/react-query';
import { getErrorCode } from './errors';
import { queryClient } from './queryClient';

type Message = {
  /** The first press's input: its idempotency key goes out with every later press, too. */
  input: unknown;
  /** The latest press's own input, by which its retries are known. */
  latest: unknown;
  lostAt?: number;
};

/** After this time the same words are a new message. */
const FORGOTTEN_AFTER_MS = 3 * 60_000;

/** Messages that have no answer yet, by what they say. */
const unanswered = new Map<string, Message>();

/**
 * Deduplicates messages to others. Whoever reads "try again" and sends the same words once more repeats the first call,
 * with its idempotency key: nobody gets them twice. This ends with the next answer to the read that `shows` them.
 */
export const saidOnce = <Result, Failure, Input, Context>(
  options: UseMutationOptions<Result, Failure, Input, Context>,
  shows?: (input: Input) => QueryKey,
): UseMutationOptions<Result, Failure, Input, Context> => {
  const isOpen = ({ input, lostAt = Date.now() }: Message) => {
    const { dataUpdatedAt = 0 } = (shows && queryClient.getQueryState(shows(input as Input))) ?? {};
    return dataUpdatedAt <= lostAt && Date.now() - lostAt < FORGOTTEN_AFTER_MS;
  };

  return {
    ...options,
    async mutationFn(input, context) {
      const words = JSON.stringify([options.mutationKey, input]);
      const earlier = unanswered.get(words);
      const message: Message =
        earlier && (earlier.latest === input || isOpen(earlier)) ? earlier : { input, latest: input };
      message.latest = input;
      unanswered.set(words, message);
      try {
        const result = (await options.mutationFn?.(message.input as Input, context)) as Result;
        unanswered.delete(words);
        return result;
      } catch (error) {
        if (getErrorCode(error)) unanswered.delete(words);
        message.lostAt = Date.now();
        throw error;
      }
    },
  };
};
