import { useEffect, useEffectEvent, useState } from 'react';
import type { Push } from '@/platform/push/pushes';
import { useNavigationReady } from '@/services/navigation/readiness';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { NotificationHandler } from './NotificationHandler';
import { onNewPushOpened } from './onNewPushOpened';
import { useTrackPushOpen } from './useTrackPushOpen';

/** Reports a tapped push and opens the screen that it names, also when the tap started the app. */
export function useSetupDeeplinkHandler() {
  const router = useSafeRouter();
  const { isNavigationReady } = useNavigationReady();
  const { isLoading, setIterableSession } = useSession();
  const { trackEvent } = useMixpanel();
  const { mutate: trackPushOpen } = useTrackPushOpen();
  // The path is held here, because the router's own queue gives up on a slow start.
  const [heldPath, setHeldPath] = useState<string>();

  const open = useEffectEvent((push: Push) => {
    const handler = new NotificationHandler(push, setIterableSession);
    const payload = handler.parseNotificationPayload();
    if (!payload) return;
    if (payload.tracking?.mixpanel) void trackEvent(payload.tracking.mixpanel);
    const messageId = handler.parseIterableData()?.messageId;
    if (messageId) trackPushOpen({ messageId });
    const url = payload.deepLinking?.url;
    if (typeof url === 'string' && url) setHeldPath(url);
  });
  useEffect(() => onNewPushOpened((push) => open(push)), []);

  useEffect(() => {
    // The first screen is chosen once the session is known, and would take the place of one opened earlier.
    if (!heldPath || !isNavigationReady || isLoading) return;
    setHeldPath(undefined);
    router.push(heldPath);
  }, [heldPath, isNavigationReady, isLoading, router]);
}
