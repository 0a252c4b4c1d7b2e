import type { UseMutationOptions } from '@tanstack/react-query';
import { getErrorCode } from './errors';

/** Inputs that have no answer yet, by what they say. */
const unanswered = new Map<string, unknown>();
const wordsOf = (mutationKey: unknown, input: unknown) => JSON.stringify([mutationKey, input]);

/** For a write that undoes what an unanswered call has done: the same words then ask for something new. */
export const unsay = (mutationKey: unknown, input: unknown) => void unanswered.delete(wordsOf(mutationKey, input));

/**
 * For messages to others. Whoever reads "try again" and sends the same words once more repeats the first call, which
 * the server knows by its input: nobody gets them twice.
 */
export const saidOnce = <Result, Failure, Input, Context>(
  options: UseMutationOptions<Result, Failure, Input, Context>,
): UseMutationOptions<Result, Failure, Input, Context> => ({
  ...options,
  async mutationFn(input, context) {
    const words = wordsOf(options.mutationKey, input);
    const first = (unanswered.get(words) ?? input) as Input;
    unanswered.set(words, first);
    try {
      const result = (await options.mutationFn?.(first, context)) as Result;
      unanswered.delete(words);
      return result;
    } catch (error) {
      if (getErrorCode(error)) unanswered.delete(words);
      throw error;
    }
  },
});
