/** The steps of the short path. */
export const REQUIRED_ONBOARDING_SCREENS = {
  Location: 'allowLocation',
  Notifications: 'allowNotifications',
} as const;

export const OPTIONAL_ONBOARDING_SCREENS = {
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
