import { fireEvent, screen } from '@testing-library/react-native';
import { HeaderHeightContext } from 'expo-router/react-navigation';
import type { ReactElement } from 'react';
import { gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { BlockingPage } from './BlockingPage';
import { FollowersSocialPage } from './FollowersSocialPage';
import { FollowingSocialPage } from './FollowingSocialPage';

const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => fireEvent.press(await button(name));
const open = (page: ReactElement, url = '/') =>
  renderInApp(<HeaderHeightContext value={64}>{page}</HeaderHeightContext>, { url });

beforeEach(() => signInAs('ada'));

test('followers are found by their handle, and can be unfollowed and blocked', async () => {
  sample.account('yusuf').username = 'nightowl';
  open(<FollowersSocialPage />);
  await screen.findByText('Zoe Abernathy');
  fireEvent.changeText(screen.getByPlaceholderText('Search followers'), 'OWL');
  await gone('Zoe Abernathy');

  await press('Following Yusuf Demir');
  await press('Unfollow');
  await button('Follow Yusuf Demir');

  await press('More actions for Yusuf Demir');
  await press('Block Yusuf Demir');
  await press('Block');
  expect(await screen.findByText('No accounts found')).toBeVisible();
});

test('the blocked list says "nobody" only when the server has said so', async () => {
  await localServer.as('ada').social.account.blockAccount.mutate({ accountId: sample.account('ben')._id });
  const mend = localServer.cutOff('social.account.listAccountBlocking');
  open(<BlockingPage />);
  await button('Retry');
  expect(screen.queryByText('None found.')).toBeNull();

  mend();
  await press('Retry');
  await press('More actions for Ben');
  await press('Unblock Ben');
  expect(await screen.findByText("It looks like you haven't blocked anyone.")).toBeVisible();
});

test('suggestions can be asked for again after a failure, and lose an organizer only to a follow that worked', async () => {
  const mendList = localServer.cutOff('social.getSuggestedGroups');
  open(<FollowingSocialPage />, '/?initialTab=Organizations');
  await press('Suggested Organizers');
  await screen.findByText('Error getting organizations');
  mendList();
  await press('Suggested Organizers');

  const mendFollow = localServer.refuse('social.account.followGroup', 'Not now.');
  await press('Follow Low Tide Collective');
  await screen.findByText('Failed to follow group');
  mendFollow();
  await press('Follow Low Tide Collective');
  await button('Following Low Tide Collective');
  expect(screen.getAllByText('Low Tide Collective')).toHaveLength(1);
});

test('of two organizers who are followed at once, the refused one is suggested again without another question', async () => {
  open(<FollowingSocialPage />, '/?initialTab=Organizations');
  await press('Suggested Organizers');
  const release = localServer.hold('social.account.followGroup');
  await press('Follow Low Tide Collective');
  await gone('Low Tide Collective');
  localServer.refuse('social.account.followGroup', 'Not now.');
  await press('Follow Old Pier Cinema');
  await screen.findByText('Failed to follow group');
  await button('Follow Old Pier Cinema');
  expect(screen.queryByText('Low Tide Collective')).toBeNull();

  release();
  await button('Following Low Tide Collective');
  expect(screen.queryByRole('button', { name: 'Follow Low Tide Collective' })).toBeNull();
  expect(localServer.callsTo('social.getSuggestedGroups')).toHaveLength(1);
});
