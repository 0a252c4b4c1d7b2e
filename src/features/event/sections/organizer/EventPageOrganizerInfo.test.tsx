import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { ModalController } from '@/features/opt-ins/ModalController';
import { localServer, renderInApp, signInAs } from '../../../../../test/localServer';
import { EventPageOrganizerInfo } from './EventPageOrganizerInfo';

async function startAs(username: string, { followingGroup }: { followingGroup: boolean }) {
  signInAs(username);
  const { world } = localServer;
  const { _id: accountId } = [...world.accounts.values()].find((account) => account.username === username) ?? {};
  const { _id: groupId, name } = [...world.groups.values()].find((group) => group.name === 'Harbour Nights') ?? {};
  if (!groupId || !name) throw new Error('The sample world has changed');

  renderInApp(
    <EventPageContextProvider palette={getEventPagePalette({ lightMode: false, accentColor: '#FFFFFF' })} eventId="">
      <ModalController />
      <EventPageOrganizerInfo {...{ groupId, name, followingGroup }} isVexoVerified={false} onPressContact={() => {}} />
    </EventPageContextProvider>,
  );
  await screen.findByText(name);
  return {
    isFollowing: () =>
      world.groupFollows.some((follow) => follow.accountId === accountId && follow.groupId === groupId),
    texts: () => {
      const record = world.optIns.find(
        (optIn) => optIn.accountId === accountId && optIn.optInType === 'group-sms' && optIn.groupId === groupId,
      );
      return record?.optInType === 'group-sms' ? record.optIns.smsOptIn : undefined;
    },
  };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('who follows is offered texts, and who unfollows gets no more of them', async () => {
  const { isFollowing, texts } = await startAs('ben', { followingGroup: false });
  press('Follow');
  await screen.findByRole('button', { name: 'Following' });
  expect(isFollowing()).toBe(true);

  fireEvent.press(await screen.findByRole('button', { name: 'Enable notifications' }));
  await waitFor(() => expect(texts()).toBe('yes'));
  expect(screen.queryByText('Stay in the Loop')).toBeNull();

  press('Following');
  fireEvent.press(await screen.findByRole('button', { name: 'Cancel' }));
  expect(isFollowing()).toBe(true);
  press('Following');
  fireEvent.press(await screen.findByRole('button', { name: 'Unfollow' }));
  await screen.findByRole('button', { name: 'Follow' });
  expect(isFollowing()).toBe(false);
  await waitFor(() => expect(texts()).toBe('no-application'));
});

test('without a network nothing changes, and the person hears of it', async () => {
  const { isFollowing } = await startAs('ada', { followingGroup: true });
  press('Following');
  localServer.breakNetwork();
  fireEvent.press(await screen.findByRole('button', { name: 'Unfollow' }));
  expect(await screen.findByText('Failed to unfollow Harbour Nights')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Following' })).toBeVisible();
  expect(isFollowing()).toBe(true);
});
