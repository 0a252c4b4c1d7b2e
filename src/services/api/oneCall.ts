import { randomUUID } from 'expo-crypto';

/** By the input that is sent. Whoever spreads it on its way makes another call of it. */
const callIds = new WeakMap<object, string>();

/** A copy of an input. The server takes all calls that bring this very copy for one, and gives them the same answer. */
export function asOneCall<Input>(input: Input): Input {
  const copy = { ...input };
  callIds.set(copy as object, randomUUID());
  return copy;
}

export const callIdOf = (input: unknown) => callIds.get(input as object);
