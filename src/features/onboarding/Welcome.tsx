import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { AuthTakeover } from '@/features/sign-in/AuthTakeover';
import { useSession } from '@/services/session/SessionContext';
import { useIntroNavigation, useLeaveOnce } from './flow/useOnboardingStep';

/** What the app opens with until somebody has been through onboarding. */
export function Welcome() {
  const { isAccountSession } = useSession();
  const { next, cancelOnboarding } = useIntroNavigation();
  const isFocused = useIsFocused();
  const leaveOnce = useLeaveOnce();

  // Whoever is signed in moves on, also who arrives here signed in or comes back from the first step.
  const start = useEffectEvent(() => leaveOnce(() => next('JustAuthed')));
  useEffect(() => {
    if (isAccountSession && isFocused) start();
  }, [isAccountSession, isFocused]);

  return (
    <Animated.View entering={FadeIn.delay(500)} style={{ flex: 1 }}>
      <AuthTakeover.Base cancelButton={{ title: 'Browse events', onPress: () => leaveOnce(cancelOnboarding) }} />
    </Animated.View>
  );
}
