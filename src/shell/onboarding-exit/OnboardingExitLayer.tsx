import type { PropsWithChildren } from 'react';
import { useHasUsedAppBeforeContext } from '@/services/session/HasUsedAppBefore';
import { AnimatedOnboardingExitingComponent } from './AnimatedOnboardingExitingComponent';

/** Lays the closing animation of onboarding over everything in it. */
export function OnboardingExitLayer({ children }: PropsWithChildren) {
  const { shouldRenderYourWorldIsWaitingOverlay: isShown, setShouldRenderYourWorldIsWaitingOverlay: setShown } =
    useHasUsedAppBeforeContext();
  return (
    <>
      {isShown && <AnimatedOnboardingExitingComponent onAnimationComplete={() => setShown(false)} />}
      {children}
    </>
  );
}
