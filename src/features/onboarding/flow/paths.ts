/** The steps of the short path. */
const REQUIRED_ONBOARDING_SCREENS = {
  Location: 'allowLocation',
  Notifications: 'allowNotifications',
} as const;

const OPTIONAL_ONBOARDING_SCREENS = {
  StartOnboarding: 'startOnboarding',
  CategorySelection: 'categorySelection',
  SpotifyConnect: 'spotifySync',
  ContactSync: 'contactSync',
  FollowAndInviteContacts: 'followAndInviteContacts',
  ProfilePictureSelection: 'profilePictureSelection',
  BirthdaySelection: 'birthdaySelection',
  SelectUsername: 'selectUsername',
} as const;

export const NEW_ONBOARDING_SCREENS = { ...REQUIRED_ONBOARDING_SCREENS, ...OPTIONAL_ONBOARDING_SCREENS };
export const OnboardingRoutes = Object.values(NEW_ONBOARDING_SCREENS);

export type ScreenStep = keyof typeof NEW_ONBOARDING_SCREENS;
export type OnboardingStep = 'JustAuthed' | ScreenStep;

/** What analytics call the steps. */
export const STEP_NAMES: Record<ScreenStep, string> = {
  StartOnboarding: 'entry point',
  CategorySelection: 'category selection',
  Location: 'location permission',
  Notifications: 'notification permission',
  SpotifyConnect: 'spotify connect',
  ContactSync: 'sync contacts',
  FollowAndInviteContacts: 'follow and invite contacts',
  ProfilePictureSelection: 'profile photo upload',
  BirthdaySelection: 'date of birth selection',
  SelectUsername: 'username selection',
};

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
