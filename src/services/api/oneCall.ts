// Idempotency keys: a call that is sent again with its key is carried out once, and gets its first answer.
import { randomUUID } from 'expo-crypto';

/** By the input object that is sent. A copy of it, such as `{ ...input }`, has no key. */
const callIds = new WeakMap<object, string>();

/** Copies an input, and gives the copy a key. All calls that send this very copy are one to the server. */
export function asOneCall<Input>(input: Input): Input {
  const copy = { ...input };
  callIds.set(copy as object, randomUUID());
  return copy;
}

export const callIdOf = (input: unknown) => callIds.get(input as object);
