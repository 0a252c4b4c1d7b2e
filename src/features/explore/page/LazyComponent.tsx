import { type PropsWithChildren, type ReactNode, useState } from 'react';

type Props = PropsWithChildren<{ componentKey: string; currentKey: string; placeholder?: ReactNode }>;

/** Draws its children from the first time that it is the current one. */
export function LazyComponent({ componentKey, currentKey, placeholder = null, children }: Props) {
  const [wasCurrent, setWasCurrent] = useState(false);
  if (componentKey === currentKey && !wasCurrent) setWasCurrent(true);
  return wasCurrent ? children : placeholder;
}
