/*
 * Keeps a list of chosen values, in the order they were added, with a test, a toggle and a clear.
 */
import { useState } from 'react';

export function useMultiSelect<Value>(initial: Value[]) {
  const [selected, setSelected] = useState(initial);
  return {
    selected,
    isSelected: (value: Value) => selected.includes(value),
    toggle: (value: Value) =>
      setSelected((values) =>
        values.includes(value) ? values.filter((other) => other !== value) : [...values, value],
      ),
    clear: () => setSelected([]),
  };
}
