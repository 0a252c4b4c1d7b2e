import { useState } from 'react';
import { useDebounce } from './useDebounce';

/** Follows the value once it has stayed unchanged for a while: half a second, unless told otherwise. */
export function useDebouncedValue<Value>(value: Value, delayMs?: number): Value {
  const [held, setHeld] = useState(value);
  useDebounce(delayMs || 500, () => setHeld(() => value), [value]);
  return held;
}
