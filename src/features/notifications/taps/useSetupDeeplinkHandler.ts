import { useEffect, useRef, useState } from 'react';
import { onPushOpened } from '@/platform/push/pushes';
import { useNavigationReady } from '@/services/navigation/readiness';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { getPushTarget } from './getPushTarget';

/** Opens the screen that a tapped push names, also when the tap started the app. */
export function useSetupDeeplinkHandler() {
  const router = useSafeRouter();
  const { isNavigationReady } = useNavigationReady();
  const { isLoading } = useSession();
  const lastIdentifier = useRef<string>(undefined);
  // Held here, because the router's own queue gives up on a slow start.
  const [heldPath, setHeldPath] = useState<string>();

  useEffect(
    () =>
      onPushOpened((push) => {
        if (push.identifier === lastIdentifier.current) return;
        lastIdentifier.current = push.identifier;
        const path = getPushTarget(push);
        if (path) setHeldPath(path);
      }),
    [],
  );

  useEffect(() => {
    // The first screen is chosen once the session is known, and would take the place of one opened earlier.
    if (!heldPath || !isNavigationReady || isLoading) return;
    setHeldPath(undefined);
    router.push(heldPath);
  }, [heldPath, isNavigationReady, isLoading, router]);
}
