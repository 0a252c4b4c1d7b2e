import { OnboardingRoutes, type OnboardingStep, REQUIRED_ONBOARDING_SCREENS, type ScreenStep } from './steps';

export type Path = { isShort: boolean; hasSpotify: boolean };

/** `currentStep` counts from 0. */
export type StepCounter = { currentStep: number; totalSteps: number };

const FULL_PATH: ScreenStep[] = [
  'StartOnboarding',
  'CategorySelection',
  'Location',
  'Notifications',
  'SpotifyConnect',
  'ContactSync',
  'FollowAndInviteContacts',
  'ProfilePictureSelection',
  'BirthdaySelection',
  'SelectUsername',
];

/** The step that comes next; nothing when onboarding ends with this one. */
export function stepAfter(step: OnboardingStep, path: Path, skippedContacts = false): ScreenStep | undefined {
  if (step === 'JustAuthed') return FULL_PATH[0];
  if (step === 'Notifications' && path.isShort) return undefined;
  if (step === 'Notifications' && !path.hasSpotify) return 'ContactSync';
  if (step === 'ContactSync' && skippedContacts) return 'ProfilePictureSelection';
  return FULL_PATH[FULL_PATH.indexOf(step) + 1];
}

export function counterOf(step: OnboardingStep, { isShort, hasSpotify }: Path): StepCounter | undefined {
  const shortPath: string[] = Object.keys(REQUIRED_ONBOARDING_SCREENS);
  // The start screen has no bar, and the two steps about contacts share their place on it.
  const uncounted = ['StartOnboarding', 'FollowAndInviteContacts', ...(hasSpotify ? [] : ['SpotifyConnect'])];
  const counted = isShort ? shortPath : FULL_PATH.filter((other) => !uncounted.includes(other));
  const currentStep = counted.indexOf(step === 'FollowAndInviteContacts' ? 'ContactSync' : step);
  const totalSteps = isShort ? shortPath.length : OnboardingRoutes.length - (hasSpotify ? 1 : 2);
  return currentStep < 0 ? undefined : { currentStep, totalSteps };
}
