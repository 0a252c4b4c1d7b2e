import { usePathname } from 'expo-router';
import { useState } from 'react';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useHasUsedAppBeforeContext } from '@/services/session/HasUsedAppBefore';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { SafeRedirect } from '@/shell/navigation/SafeRedirect';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { type StackOptions, stackOptions } from '@/shell/navigation/stackOptions';
import { NEW_ONBOARDING_SCREENS, OnboardingRoutes, type ScreenStep, STEP_NAMES } from './flow/paths';
import { useAppHasBeenBackgrounded } from './flow/useAppHasBeenBackgrounded';

const { noHeader, noAnimation, fadeAnimation, defaultAnimation } = stackOptions;
const step = { ...noHeader, ...defaultAnimation, gestureEnabled: false };

const routes = ['welcome', ...OnboardingRoutes];
const routeOptions: Record<string, StackOptions> = {
  ...Object.fromEntries(OnboardingRoutes.map((route) => [route, step])),
  welcome: { ...noHeader, ...noAnimation },
  [NEW_ONBOARDING_SCREENS.StartOnboarding]: { ...step, ...fadeAnimation },
};

const namesByRoute = new Map<string | undefined, string>(
  (Object.keys(STEP_NAMES) as ScreenStep[])
    .filter((key) => key !== 'FollowAndInviteContacts')
    .map((key) => [NEW_ONBOARDING_SCREENS[key], STEP_NAMES[key]]),
);

/** The welcome screen and the steps of onboarding. It loads with the app, so it imports none of them. */
export function IntroStack() {
  const { mainRoute } = useMainRoute();
  const { hasUsedAppBefore } = useHasUsedAppBeforeContext();
  // The flag is read once, on arrival: the last step sets it while it is still shown.
  const [isOver] = useState(hasUsedAppBefore);
  const { trackOnboardingBackgrounded } = useTrackRudderStackEvent();
  const stepName = namesByRoute.get(usePathname().split('/').at(-1));

  useAppHasBeenBackgrounded(() => trackOnboardingBackgrounded(stepName ? { params: { stepName } } : undefined));

  // A browser's Back button still reaches the addresses of the steps.
  if (isOver) return <SafeRedirect href={mainRoute} />;
  return <StackNavigator routes={routes} routeOptions={routeOptions} />;
}
