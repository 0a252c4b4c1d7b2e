import '@/start/entry';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DEFAULT_ACTION_IDENTIFIER } from 'expo-notifications';
import { Alert, Linking, Platform } from 'react-native';
import { sample, signInAs } from '../localServer';
import { openApp, settle } from './phone';

jest.mock('expo-router/entry', () => ({})); // `openApp` stands in for it

const { calls: listeners } = jest.mocked(Linking.addEventListener).mock;
beforeEach(() => {
  listeners.length = 0;
});

/** What the phone's system does when somebody taps a link while the app is open. */
async function tapLink(path: string) {
  await act(async () => {
    for (const [, hear] of listeners) hear({ url: `vexo:/${path}` });
  });
}

test("a link's parameters arrive as they were sent", async () => {
  const text = 'r&b + 100%25 house';
  await openApp('/home');
  await tapLink(`/search?q=${encodeURIComponent(text)}`);
  await settle();
  expect(await screen.findByDisplayValue(text)).toBeOnTheScreen();
});

test('a link to a page that the app lacks leaves a way out', async () => {
  await openApp('/home');
  await tapLink('/nowhere/at/all');
  fireEvent.press(await screen.findByRole('button', { name: 'Go to Home' }));
  await waitFor(() => expect(screen.queryByText('Party Foul...')).toBeNull());
  expect(screen.getAllByText('Neon Harbour')).not.toEqual([]);
});

test('a link and a push message ask before an edited event is left', async () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  const answer = (text: string) =>
    act(async () => ask.mock.lastCall?.[2]?.find((one) => one.text === text)?.onPress?.());
  const emitter = jest.requireMock('expo-notifications/build/NotificationsEmitter');
  const hearPushes = jest.spyOn(emitter, 'addNotificationResponseReceivedListener');
  const tapPush = (url: string) => {
    const request = { identifier: url, content: { data: { deepLinking: { url } } }, trigger: null };
    const response = { actionIdentifier: DEFAULT_ACTION_IDENTIFIER, notification: { date: 0, request } };
    return act(async () => {
      for (const [hear] of hearPushes.mock.calls) (hear as (response: object) => void)(response);
    });
  };
  signInAs('olivia');
  await openApp(`/edit-visuals?eventId=${sample.event('neon-harbour')._id}`);
  fireEvent.changeText(await screen.findByLabelText('Event name'), 'Neon Harbor');
  await tapLink('/home');
  await answer('Keep editing');
  await tapPush('/account');
  expect(ask).toHaveBeenCalledTimes(2);
  expect(screen.getByDisplayValue('Neon Harbor')).toBeOnTheScreen();

  await answer('Leave');
  await waitFor(() => expect(screen.queryByDisplayValue('Neon Harbor')).toBeNull());
  await tapLink('/home');
  await waitFor(() => expect(screen.getAllByText('Neon Harbour')).not.toEqual([]));
  expect(ask).toHaveBeenCalledTimes(2);
});

test('the choice of maps changes nothing around the page, or Android would take the page off the screen', async () => {
  await openApp('/e/neon-harbour');
  const address = await screen.findByRole('button', { name: /Brooklyn, NY/ });
  function viewsAround() {
    const views = [];
    for (let view = address.parent; view; view = view.parent)
      if (typeof view.type === 'string') views.push([view.type, view.props.importantForAccessibility]);
    return views;
  }
  const before = viewsAround();
  fireEvent.press(address);
  if (Platform.OS === 'android') expect(screen.getByText('Open in Apple Maps')).toBeOnTheScreen();
  expect(viewsAround()).toEqual(before);
});
