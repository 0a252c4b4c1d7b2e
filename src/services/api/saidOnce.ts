import type { UseMutationOptions } from '@tanstack/react-query';
import { getErrorCode } from './errors';

/** Inputs that have no answer yet, by what they say. */
const unanswered = new Map<string, unknown>();

/**
 * For messages to others. Whoever reads "try again" and sends the same words once more repeats the first call, which
 * the server knows by its input: nobody gets them twice.
 */
export const saidOnce = <Result, Failure, Input, Context>(
  options: UseMutationOptions<Result, Failure, Input, Context>,
): UseMutationOptions<Result, Failure, Input, Context> => ({
  ...options,
  async mutationFn(input, context) {
    const words = JSON.stringify([options.mutationKey, input]);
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
