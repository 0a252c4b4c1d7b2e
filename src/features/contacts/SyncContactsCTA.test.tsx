import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient } from '@/services/api/trpc';
import { localServer, renderInApp, signInAs } from '../../../test/localServer';
import { getCleanedContacts } from './prompt/getCleanedContacts';
import { SyncContactsCTA } from './SyncContactsCTA';

const KEY = 'sync-contacts-modal-state';
const DAY = 24 * 60 * 60 * 1000;

beforeEach(async () => {
  await AsyncStorage.multiRemove([KEY, 'stand-in-contacts-granted']);
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

async function visit() {
  signInAs('ada');
  renderInApp(
    <>
      <Text>Screen</Text>
      <SyncContactsCTA location="event_page" />
    </>,
  );
  await screen.findByText('Screen');
  await act(() => jest.advanceTimersByTimeAsync(3000));
}

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

it.each([
  [1, 6, false],
  [1, 8, true],
  [2, 8, false],
  [2, 31, true],
  [3, 400, false],
])('seen %d times, last %d days ago, it comes: %s', async (timesSeen, days, comes) => {
  await AsyncStorage.setItem(KEY, JSON.stringify({ timesSeen, lastSeen: Date.now() - days * DAY }));
  await visit();
  expect(!!screen.queryByText('Find Your Vexo friends')).toBe(comes);
  expect(JSON.parse((await AsyncStorage.getItem(KEY)) ?? '').timesSeen).toBe(timesSeen + Number(comes));
});

it('finds the people of the address book, follows them all, and never asks again', async () => {
  await visit();
  await press('Continue');
  localServer.breakNetwork();
  await press('Allow');
  await screen.findByText('Something went wrong fetching your contacts.');
  localServer.mendNetwork();
  await press('Retry');
  await screen.findByText('Found 4 Contacts on Vexo');

  const before = localServer.world.accountFollows.length;
  await press('Follow 3 Contacts');
  await screen.findByText('Followed all contacts!');
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(localServer.world.accountFollows).toHaveLength(before + 3);

  screen.unmount();
  await AsyncStorage.removeItem(KEY);
  await visit();
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});

it('reads numbers in the country of the phone, and leaves out what is none', () => {
  const contacts = [{ emails: [], phoneNumbers: ['020 7946 0958', '+1 (212) 555-0143', '999', 'ask Sam'] }];
  expect(getCleanedContacts(contacts, 'GB').phoneNumbers).toEqual(['+442079460958', '+12125550143']);
});
