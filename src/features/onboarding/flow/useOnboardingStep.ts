import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useRef } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useHasUsedAppBeforeContext } from '@/services/session/HasUsedAppBefore';
import { useSession } from '@/services/session/SessionContext';
import { captureException } from '@/services/telemetry/sentry';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import {
  counterOf,
  NEW_ONBOARDING_SCREENS,
  type OnboardingStep,
  type ScreenStep,
  STEP_NAMES,
  stepAfter,
} from './paths';

/** A step's place on the bar, and its ways out. */
export function useOnboardingStep(step: ScreenStep) {
  const { next, cancelOnboarding, getStepCounter } = useIntroNavigation();
  const { trackOnboardingStepCompleted, trackOnboardingStepSkipped } = useTrackRudderStackEvent();
  const leaveOnce = useLeaveOnce();
  const params = { stepName: STEP_NAMES[step] };

  return {
    counter: getStepCounter(step),
    complete: () =>
      leaveOnce(() => {
        void trackOnboardingStepCompleted({ params });
        next(step);
      }),
    skip: () =>
      leaveOnce(() => {
        void trackOnboardingStepSkipped({ params });
        if (step === 'StartOnboarding') cancelOnboarding();
        else next(step, true);
      }),
    /** Goes on, and counts the step neither as completed nor as skipped. */
    moveOn: () => leaveOnce(() => next(step)),
  };
}

/**
 * Runs the way out of a screen once for each visit, and only while the screen is in front: a second press, or an
 * answer that comes after "Not now", must not open another step.
 */
export function useLeaveOnce() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);

  useEffect(() => {
    if (!isFocused) return;
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, [isFocused]);

  return (leave: () => void) => {
    if (hasLeft.current || !navigation.isFocused()) return;
    hasLeft.current = true;
    leave();
  };
}

/** How long the closing animation takes to hide the change of screens. */
const COVERED_AFTER_MS = 500;

/** Leads from step to step, and out of onboarding. */
export function useIntroNavigation() {
  const router = useSafeRouter();
  const { mainRoute } = useMainRoute();
  const { isAccountSession, isLoading } = useSession();
  const firstRun = useHasUsedAppBeforeContext();
  const { trackOnboardingCompleted } = useTrackRudderStackEvent();
  const hasSpotify = useFeatureGate({ featureFlagKey: FeatureFlag.SPOTIFY_MOBILE_OAUTH }).value;

  // A reload forgets that the short path was chosen, and the other steps need an account.
  const path = { isShort: firstRun.isOnboardingSkipped || (!isLoading && !isAccountSession), hasSpotify };

  const open = (step: ScreenStep) => router.push(`/${NEW_ONBOARDING_SCREENS[step]}`);

  async function finish() {
    void trackOnboardingCompleted({ params: { stepName: 'loading screen' } });
    firstRun.setShouldRenderYourWorldIsWaitingOverlay(true);
    // A full storage must not hold anybody in onboarding.
    await firstRun.setHasUsedAppBefore().catch(captureException);
    setTimeout(() => router.replace(mainRoute), COVERED_AFTER_MS);
  }

  return {
    next(step: OnboardingStep, skippedContacts?: boolean) {
      const following = stepAfter(step, path, skippedContacts);
      if (following) open(following);
      else void finish();
    },
    /** Changes to the short path. */
    cancelOnboarding() {
      firstRun.setIsOnboardingSkipped(true);
      open('Location');
    },
    getStepCounter: (step: OnboardingStep) => counterOf(step, path),
  };
}
