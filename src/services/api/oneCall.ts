import { randomUUID } from 'expo-crypto';

/** By the input that is sent. */
const callIds = new WeakMap<object, string>();

/** A copy of an input. The server takes all calls that bring this very copy for one, and gives them the same answer. */
export function asOneCall<Input>(input: Input): Input {
  if (!input || typeof input !== 'object') return input;
  const copy = { ...input };
  callIds.set(copy, randomUUID());
  return copy;
}

export const callIdOf = (input: unknown) => callIds.get(input as object);
