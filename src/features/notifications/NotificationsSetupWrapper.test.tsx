import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Text } from 'react-native';
import type { Push } from '@/platform/push/pushes';
import { standInPushes } from '@/platform/push/pushes.web';
import { getSession, setAuth } from '@/services/session/session';
import { SafeRedirect } from '@/shell/navigation/SafeRedirect';
import { answered, currentAddress, localServer, renderInApp, signInAs } from '../../../test/localServer';
import { NotificationHandler } from './taps/NotificationHandler';

const linkTo = (url: string) => ({ deepLinking: { url } });
const pushTo = (url: string): Push => ({ identifier: url, content: { data: linkTo(url) } });
const itbl = { campaignId: 7, templateId: 8, messageId: 'm1' };

async function start() {
  const app = renderInApp(<Text>Home</Text>);
  await screen.findByText('Home');
  return app;
}

async function tap(push: Push) {
  standInPushes.open(push);
  await answered();
}

afterEach(() => AsyncStorage.clear());

test.each([
  ['the data itself', undefined, linkTo('/a'), '/a', false],
  ['a text in the data', { itbl }, { vexoNotificationData: JSON.stringify(linkTo('/a')) }, '/a', false],
  ['the payload before the data', { vexoNotificationData: linkTo('/a'), itbl }, linkTo('/b'), '/a', true],
  ['the data behind a broken payload', { vexoNotificationData: '{' }, { ...linkTo('/b'), itbl }, '/b', true],
  ['no campaign that is broken', { vexoNotificationData: linkTo('/a'), itbl: '{' }, { itbl }, '/a', false],
  ['nothing behind broken data', undefined, { vexoNotificationData: '{', ...linkTo('/b') }, undefined, false],
  ['nothing in an empty push', undefined, undefined, undefined, false],
])('what is read: %s', (_, payload, data, target, keepsCampaign) => {
  const setSession = jest.fn();
  const handler = new NotificationHandler({ identifier: '1', payload, content: { data } }, setSession);
  expect(handler.parseNotificationPayload()?.deepLinking?.url).toBe(target);
  expect(setSession.mock.calls).toEqual(keepsCampaign ? [[{ campaignId: 7, templateId: 8 }]] : []);
});

test('the push that started the app opens once, above the first screen', async () => {
  standInPushes.open(pushTo('/e/neon-harbour'));
  renderInApp(<SafeRedirect href="/home" />);
  await waitFor(() => expect(currentAddress()).toBe('/e/neon-harbour'));

  act(() => router.back());
  await tap(pushTo('/e/neon-harbour'));
  expect(currentAddress()).toBe('/home');
  await tap(pushTo('/orders'));
  expect(currentAddress()).toBe('/orders');
  await tap(pushTo('/e/neon-harbour'));
  expect(currentAddress()).toBe('/e/neon-harbour');
});

test("a campaign's push is reported as opened, and not again after a restart", async () => {
  const push = { identifier: '1', content: {}, payload: { vexoNotificationData: linkTo('/orders'), itbl } };
  const app = await start();
  await tap(push);
  expect(getSession().iterableSession).toEqual({ campaignId: 7, templateId: 8 });

  app.unmount();
  standInPushes.open(push);
  renderInApp(<Text>Home</Text>);
  await answered();
  expect(localServer.callsTo('utils.trackMobilePushOpen')).toEqual([{ messageId: 'm1' }]);
});

test('a push that arrives shows above the screen', async () => {
  await start();
  act(() => standInPushes.receive({ identifier: '1', content: { title: 'Ben follows you' } }));
  expect(screen.getByText('Ben follows you')).toBeVisible();
});

test('a phone is registered only if it allows pushes, and for nobody but who is signed in', async () => {
  const holders = () => localServer.world.pushTokens.map(({ holderId }) => localServer.world.accounts.get(holderId));
  signInAs('cleo');
  await start();
  await answered();
  expect(localServer.callsTo('notifications.updatePushNotificationToken')).toEqual([]);

  await AsyncStorage.setItem('stand-in-push-token', 'phone');
  for (const username of ['ada', 'ben']) {
    act(() => signInAs(username));
    await waitFor(() => expect(holders()).toMatchObject([{ username }]));
  }
  act(() => setAuth(null));
  await waitFor(() => expect(holders()).toEqual([]));
});
