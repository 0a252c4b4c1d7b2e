import { useState } from 'react';
import { useDebounce } from './useDebounce';

/** The value as it was when it last stayed unchanged for a while: half a second, if nothing else is said. */
export function useDebouncedValue<Value>(value: Value, delayMs?: number): Value {
  const [held, setHeld] = useState(value);
  useDebounce(delayMs || 500, () => setHeld(() => value), [value]);
  return held;
}
