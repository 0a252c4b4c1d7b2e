import { act, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Text } from 'react-native';
import type { Push } from '@/platform/push/pushes';
import { standInPushes } from '@/platform/push/pushes.web';
import { getPushTokens } from '@/platform/push/pushTokens';
import { SafeRedirect } from '@/shell/navigation/SafeRedirect';
import { currentAddress, localServer, renderInApp, signInAs } from '../../../test/localServer';
import { getPushTarget } from './taps/getPushTarget';

jest.mock('@/platform/push/pushTokens', () => ({ getPushTokens: jest.fn() }));

const linkTo = (url: unknown) => ({ deepLinking: { url } });
const pushTo = (url: string): Push => ({ identifier: url, content: { data: linkTo(url) } });

async function start() {
  renderInApp(<Text>Home</Text>);
  await screen.findByText('Home');
}

afterEach(() => jest.mocked(getPushTokens).mockReset());

test.each([
  ['the data itself', undefined, linkTo('/a'), '/a'],
  ['a text in the data', undefined, { vexoNotificationData: JSON.stringify(linkTo('/a')) }, '/a'],
  ['the payload before the data', { vexoNotificationData: linkTo('/a') }, linkTo('/b'), '/a'],
  ['the data behind a broken payload', { vexoNotificationData: '{' }, linkTo('/b'), '/b'],
  ['nothing behind broken data', undefined, { vexoNotificationData: '{', ...linkTo('/b') }, undefined],
  ['no path that is no text', undefined, linkTo(7), undefined],
  ['nothing in an empty push', undefined, undefined, undefined],
])('the target: %s', (_, payload, data, target) => {
  expect(getPushTarget({ identifier: '1', payload, content: { data } })).toBe(target);
});

test('the push that started the app opens once, above the first screen', async () => {
  standInPushes.open(pushTo('/e/neon-harbour'));
  renderInApp(<SafeRedirect href="/home" />);
  await waitFor(() => expect(currentAddress()).toBe('/e/neon-harbour'));

  act(() => router.back());
  act(() => standInPushes.open(pushTo('/e/neon-harbour')));
  expect(currentAddress()).toBe('/home');
  act(() => standInPushes.open(pushTo('/orders')));
  expect(currentAddress()).toBe('/orders');
});

test('a push that arrives shows above the screen', async () => {
  await start();
  act(() => standInPushes.receive({ identifier: '1', content: { title: 'Ben follows you' } }));
  expect(screen.getByText('Ben follows you')).toBeVisible();
});

test('a phone that allows pushes is registered for whoever signs in', async () => {
  jest.mocked(getPushTokens).mockResolvedValue({ expoToken: 'service', deviceToken: 'device' });
  const holders = () => localServer.world.pushTokens.map(({ holderId }) => localServer.world.accounts.get(holderId));
  await start();
  expect(getPushTokens).not.toHaveBeenCalled();

  for (const username of ['ada', 'ben']) {
    act(() => signInAs(username));
    await waitFor(() => expect(holders()).toMatchObject([{ username }]));
  }
});
