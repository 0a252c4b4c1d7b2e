import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useEffectEvent, useState } from 'react';
import { onPushOpened, type Push } from '@/platform/push/pushes';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useNavigationReady } from '@/services/navigation/readiness';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { captureException } from '@/services/telemetry/sentry';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { leaveFromOutside } from '@/shell/navigation/askBeforeLeaving';
import { NotificationHandler } from './NotificationHandler';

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
    leaveFromOutside(() => router.push(heldPath, { withAnchor: /^\/(account|discover)\//.test(heldPath) }));
  }, [heldPath, isNavigationReady, isLoading, router]);
}

/** Android hands a restarted app its first tap again, whose page may be what failed. So the device remembers it. */
const LAST_HANDLED_KEY = 'last_handled_push';

/** Calls back for each opened push, in their order, but not twice in a row for the same one. */
function onNewPushOpened(listener: (push: Push) => void) {
  let lastIdentifier = AsyncStorage.getItem(LAST_HANDLED_KEY).catch(() => null);

  async function handle(push: Push, previous: typeof lastIdentifier) {
    if (push.identifier !== (await previous)) {
      await AsyncStorage.setItem(LAST_HANDLED_KEY, push.identifier).catch(captureException);
      listener(push);
    }
    return push.identifier;
  }

  return onPushOpened(
    (push) => {
      lastIdentifier = handle(push, lastIdentifier);
    },
    (error) => captureException(error, { extra: { data: 'cold start notification check' } }),
  );
}

const useTrackPushOpen = () => useWrite(trpc.utils.trackMobilePushOpen.mutationOptions(), { changes: 'nothing' });
