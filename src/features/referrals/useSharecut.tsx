import { createContext, type PropsWithChildren, useContext, useState } from 'react';

interface Sharecut {
  /** Makes the person's own profile open the Sharecut dashboard once. */
  shouldOpenSharecut: boolean;
  setShouldOpenSharecut: (shouldOpen: boolean) => void;
}

const SharecutContext = createContext<Sharecut | null>(null);

export function SharecutProvider({ children }: PropsWithChildren) {
  const [shouldOpenSharecut, setShouldOpenSharecut] = useState(false);
  return <SharecutContext value={{ shouldOpenSharecut, setShouldOpenSharecut }}>{children}</SharecutContext>;
}

export function useSharecut() {
  const sharecut = useContext(SharecutContext);
  if (!sharecut) throw new Error('useSharecut must be used within a SharecutProvider');
  return sharecut;
}
