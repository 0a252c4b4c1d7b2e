import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { localServer, renderInApp, signInAs } from '../../../test/localServer';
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

it('stays away from a screen that was left while its record was read', async () => {
  let answer = (_: null) => {};
  const read = jest.mocked(AsyncStorage.getItem);
  const readAtOnce = read.getMockImplementation() as typeof AsyncStorage.getItem;
  read.mockImplementation((key) =>
    key === KEY
      ? new Promise((resolve) => {
          answer = resolve;
        })
      : readAtOnce(key),
  );
  await visit();
  read.mockImplementation(readAtOnce);
  screen.unmount();
  answer(null);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});

it('leads through a refusal and the settings to the list, and never asks again', async () => {
  await visit();
  await press('Continue');
  await press("Don't Allow");
  await press('Enable Contacts in Settings');
  localServer.breakNetwork();
  await press('Allow');
  await screen.findByText('Something went wrong fetching your contacts.');
  localServer.mendNetwork();
  await press('Retry');
  await screen.findByText('Found 4 Contacts on Vexo');

  screen.unmount();
  await AsyncStorage.removeItem(KEY);
  await visit();
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});
