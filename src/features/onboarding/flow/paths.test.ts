import type { OnboardingStep } from './paths';
import { counterOf, type Path, stepAfter } from './paths';

function walk(from: OnboardingStep, path: Path, skipsContacts = false) {
  const seen: string[] = [];
  for (let step: OnboardingStep | undefined = from; step; step = stepAfter(step, path, skipsContacts)) {
    const counter = counterOf(step, path);
    seen.push(counter ? `${step} ${counter.currentStep}/${counter.totalSteps}` : step);
  }
  return seen;
}

test('the full path', () => {
  expect(walk('JustAuthed', { isShort: false, hasSpotify: true })).toEqual([
    'JustAuthed',
    'StartOnboarding',
    'CategorySelection 0/9',
    'Location 1/9',
    'Notifications 2/9',
    'SpotifyConnect 3/9',
    'ContactSync 4/9',
    'FollowAndInviteContacts 4/9',
    'ProfilePictureSelection 5/9',
    'BirthdaySelection 6/9',
    'SelectUsername 7/9',
  ]);
});

test('without Spotify, for somebody who keeps their contacts', () => {
  expect(walk('Notifications', { isShort: false, hasSpotify: false }, true)).toEqual([
    'Notifications 2/8',
    'ContactSync 3/8',
    'ProfilePictureSelection 4/8',
    'BirthdaySelection 5/8',
    'SelectUsername 6/8',
  ]);
});

test('the short path, also for who signs in after choosing it', () => {
  expect(walk('CategorySelection', { isShort: true, hasSpotify: true })).toEqual([
    'CategorySelection',
    'Location 0/2',
    'Notifications 1/2',
  ]);
});
