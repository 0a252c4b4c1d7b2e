import { useState } from 'react';

/** A boolean, a function that flips it, and one that sets it. */
export function useToggle(initial?: unknown) {
  const [value, setValue] = useState(!!initial);
  const [toggle] = useState(() => () => setValue((current) => !current));
  return [value, toggle, setValue] as const;
}
