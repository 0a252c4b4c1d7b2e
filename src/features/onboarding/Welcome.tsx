import { useEffect, useEffectEvent } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { AuthTakeover } from '@/features/sign-in/AuthTakeover';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useHasUsedAppBeforeContext } from '@/services/session/HasUsedAppBefore';
import { useSession } from '@/services/session/SessionContext';
import { captureException } from '@/services/telemetry/sentry';

/** What the app opens with until somebody has been past it. */
export function Welcome() {
  const router = useSafeRouter();
  const { mainRoute } = useMainRoute();
  const { isAccountSession } = useSession();
  const { setHasUsedAppBefore } = useHasUsedAppBeforeContext();

  async function leave() {
    await setHasUsedAppBefore().catch(captureException);
    router.replace(mainRoute);
  }

  // Also for who comes here signed in, as after a sign-in link on a new phone.
  const leaveSignedIn = useEffectEvent(leave);
  useEffect(() => {
    if (isAccountSession) leaveSignedIn();
  }, [isAccountSession]);

  return (
    <Animated.View entering={FadeIn.delay(500)} style={{ flex: 1 }}>
      <AuthTakeover.Base cancelButton={{ title: 'Browse events', onPress: leave }} />
    </Animated.View>
  );
}
