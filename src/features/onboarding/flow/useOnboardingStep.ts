import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { type ScreenStep, STEP_NAMES } from './steps';
import { useIntroNavigation } from './useIntroNavigation';
import { useLeaveOnce } from './useLeaveOnce';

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
