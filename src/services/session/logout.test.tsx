import AsyncStorage from '@react-native-async-storage/async-storage';
import { useQuery } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { currentAddress, localServer, renderInApp, sample, signInAs, signInWithPin } from '../../../test/localServer';
import { queryClient, trpc } from '../api/trpc';
import { useWrite } from '../api/useWrite';
import { getAuthFromStore, storeAuth } from './authStorage';
import { useSession } from './SessionContext';
import { getSession, setAuth } from './session';
import { useLogoutOfTheApp } from './useLogoutOfTheApp';

function Profile() {
  const { isAccountSession } = useSession();
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });
  const { data } = useGetAccount({ enabled: isAccountSession });
  return (
    <>
      <Text>{`Hello ${data?.account.username ?? 'stranger'}`}</Text>
      <Text role="button" onPress={logoutOftheApp}>
        Log out
      </Text>
    </>
  );
}

/** A screen whose calls deal with their errors themselves. */
function OwnHandling() {
  const query = useQuery(trpc.groups.getGroup.queryOptions({ groupId: '' }, { meta: { handlesErrors: true } }));
  const mutation = useWrite(trpc.accounts.inviteAccount.mutationOptions({ onError() {} }), { changes: 'nothing' });
  return (
    <Text onPress={() => mutation.mutate({ invitedFrom: 'doorSales' })}>{`${query.status} ${mutation.status}`}</Text>
  );
}

/** Shows what is the same for everybody, so no change of the session draws it again. */
function EventName() {
  const link = { url: 'neon-harbour', isUsingShortLink: false, buildAttendeeData: false };
  const { data } = useQuery(trpc.events.getEventByUrl.queryOptions(link));
  return <Text>{data ? 'Event' : 'Loading'}</Text>;
}

function Hide() {
  const { mutate } = useWrite(trpc.accounts.updateAccountSettings.mutationOptions(), { changes: 'nothing' });
  return <Text onPress={() => mutate({ hideMeFromGuestLists: true })}>Hide me</Text>;
}

const requests = () => jest.mocked(fetch).mock.calls.map(([address]) => String(address).split('/').at(-1));
const logOut = () => fireEvent.press(screen.getByRole('button', { name: 'Log out' }));

let server: typeof fetch;
beforeEach(() => {
  server = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch');
});

test.each([
  ['a person', () => signInAs('ada')],
  ['door staff', signInWithPin],
])('signs out %s and leaves nothing behind', async (_, signIn) => {
  signIn();
  renderInApp(<Profile />, { route: 'account/settings', url: '/account/settings' });
  await screen.findByText(/Hello/);
  logOut();
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  expect(getSession().auth).toBeNull();
  expect(await getAuthFromStore()).toBeNull();
  // The gates are asked for anew, for a visitor.
  expect(queryClient.getQueriesData({}).filter(([[read], data]) => data && read !== 'gates')).toEqual([]);
});

test('works without a network, and empties a screen that stays', async () => {
  signInAs('ada');
  renderInApp(<Profile />, { route: 'home', url: '/home' });
  await screen.findByText('Hello ada');
  localServer.breakNetwork();
  logOut();
  expect(await screen.findByText('Hello stranger')).toBeOnTheScreen();
  expect(getSession().auth).toBeNull();
});

test('leads to the welcome screen where nobody has been through onboarding', async () => {
  await AsyncStorage.clear();
  signInAs('ada');
  renderInApp(<Profile />);
  await screen.findByText('Hello ada');
  logOut();
  await waitFor(() => expect(currentAddress()).toBe('/welcome'));
});

test('pressed twice, it happens once', async () => {
  signInAs('ada');
  renderInApp(<Profile />);
  await screen.findByText('Hello ada');
  logOut();
  logOut();
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  expect(requests().filter((path) => path === 'auth.logout')).toHaveLength(1);
});

test('what was pressed before is done first', async () => {
  signInAs('ada');
  renderInApp(
    <>
      <Profile />
      <Hide />
    </>,
  );
  await screen.findByText('Hello ada');
  const release = localServer.hold('accounts.updateAccountSettings');
  fireEvent.press(screen.getByText('Hide me'));
  logOut();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(requests()).not.toContain('auth.logout');
  release();
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  expect(sample.account('ada').hideMeFromGuestLists).toBe(true);
});

test('a logout that takes long does not sign out who has come since', async () => {
  signInAs('ada');
  renderInApp(<Profile />);
  await screen.findByText('Hello ada');
  let answer = (_: Response) => {};
  jest.mocked(fetch).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  logOut();
  await waitFor(() => expect(requests()).toContain('auth.logout'));
  act(() => signInAs('ben'));
  await act(async () => answer(Response.json({ result: { data: {} } })));
  expect(await screen.findByText('Hello ben')).toBeOnTheScreen();
  expect(currentAddress()).toBe('/');
});

test('who takes over the phone sees nothing of the one before', async () => {
  signInAs('ada');
  renderInApp(<Profile />);
  await screen.findByText('Hello ada');
  act(() => signInAs('ben'));
  expect(await screen.findByText('Hello stranger')).toBeOnTheScreen();
  expect(await screen.findByText('Hello ben')).toBeOnTheScreen();
});

test.each([
  ['a logout', logOut],
  ['a change of person', () => act(() => signInAs('ben'))],
])('a screen that was still loading at %s asks again', async (_, change) => {
  let answer = (_: Response) => {};
  const late = new Promise<Response>((resolve) => (answer = resolve));
  const asked = () => requests().filter((path) => path === 'events.getEventByUrl').length;
  jest
    .mocked(fetch)
    .mockImplementation((address, init) =>
      String(address).endsWith('getEventByUrl') && asked() === 1 ? late : server(address, init),
    );
  signInAs('ada');
  const screens = (
    <>
      <Profile />
      <EventName />
    </>
  );
  renderInApp(screens, { route: 'receipt/[receiptId]', url: '/receipt/1' });
  await screen.findByText('Hello ada');
  change();
  expect(await screen.findByText('Event')).toBeOnTheScreen();
  await act(async () => answer(Response.json({ result: { data: null } })));
  expect(screen.getByText('Event')).toBeOnTheScreen();
});

test('the session ends when the server refuses it', async () => {
  setAuth({ type: 'account', userId: 'a', token: 'forged' });
  renderInApp(<Profile />);
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  expect(getSession().auth).toBeNull();
});

test('a refused session leaves alone the one that another tab has stored since', async () => {
  const anew = { type: 'account', userId: 'a', token: 'another' } as const;
  setAuth({ ...anew, token: 'forged' });
  await storeAuth(anew);
  renderInApp(<Profile />);
  await waitFor(() => expect(getSession().auth).toBeNull());
  expect(await getAuthFromStore()).toEqual(anew);
});

test('who has just paid signs in again beside the tickets', async () => {
  setAuth({ type: 'account', userId: 'a', token: 'forged' });
  renderInApp(<Profile />, { route: 'receipt/[receiptId]', url: '/receipt/1' });
  await waitFor(() => expect(getSession().auth).toBeNull());
  expect(await screen.findByText('Hello stranger')).toBeOnTheScreen();
  expect(currentAddress()).toBe('/receipt/1');
});

test.each([
  ['ends a session also by a write that handles its errors itself', /inviteAccount$/, () => signInAs('ada'), true],
  ['leaves a visitor to the calls that do so, as with a wrong PIN', /getGroup$|inviteAccount$/, () => {}, false],
])('a refusal %s', async (_, refused, signIn, isEnding) => {
  jest.mocked(fetch).mockImplementation(async (address, init) => {
    if (!refused.test(String(address))) return server(address, init);
    return Response.json({ error: { code: -32001, message: 'No.', data: { code: 'UNAUTHORIZED' } } }, { status: 401 });
  });
  signIn();
  renderInApp(<OwnHandling />);
  fireEvent.press(await screen.findByText('error idle'));
  if (isEnding) await waitFor(() => expect(getSession().auth).toBeNull());
  else expect(await screen.findByText('error error')).toBeOnTheScreen();
  expect(requests().includes('auth.logout')).toBe(isEnding);
});
