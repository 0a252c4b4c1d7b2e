import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';

type NavigationReadiness = { isNavigationReady: boolean; markNavigationReady: () => void };

export const NavigationReadyContext = createContext<NavigationReadiness | null>(null);

/** Remembers the moment when the first screens have mounted: before it, there is nothing to navigate. */
export function NavigationReadyProvider({ children }: PropsWithChildren) {
  const [isNavigationReady, setIsNavigationReady] = useState(false);

  function markNavigationReady() {
    if (isNavigationReady) return;
    console.log('[NavigationReady] Navigation is now ready');
    setIsNavigationReady(true);
  }

  return <NavigationReadyContext value={{ isNavigationReady, markNavigationReady }}>{children}</NavigationReadyContext>;
}

export function useNavigationReady() {
  const readiness = useContext(NavigationReadyContext);
  if (!readiness) throw new Error('useNavigationReady must be used within NavigationReadyProvider');
  return readiness;
}

/** Stands after the routed content, so that its effect comes after those of the first screen. */
export function NavigationReadySignal() {
  const { markNavigationReady } = useNavigationReady();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the content has mounted
  useEffect(markNavigationReady, []);
  return null;
}
