import { Children, type ReactNode } from 'react';

/** Whether children can only be drawn inside a text. `{count} tickets` arrives as a list. */
export function isText(children: ReactNode) {
  const all = Children.toArray(children);
  return all.length > 0 && all.every((child) => typeof child === 'string' || typeof child === 'number');
}
