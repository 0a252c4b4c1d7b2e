import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import type { WebViewProps } from '@/platform/views/webView';
import { useSession } from '@/services/session/SessionContext';
import { getSession } from '@/services/session/session';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { answered, currentAddress, localServer, renderInApp, signInAs, signInWithPin } from '../../../test/localServer';
import { AuthAnywhereModalWrapper } from './AuthAnywhereModalWrapper';
import { AuthTakeover } from './AuthTakeover';
import { AuthAnywhereModalProvider, type SignInRequest, useAuthAnywhereModal } from './useAuthAnywhereModal';

let loginPage: WebViewProps;
jest.mock('@/platform/views/webView', () => ({
  WebView(props: WebViewProps) {
    loginPage = props;
    return null;
  },
}));

const post = (message: unknown, address = loginPage.uri) =>
  act(() => loginPage.onMessage?.(typeof message === 'string' ? message : JSON.stringify(message), address));
const success = { success: true, token: 'a.b.c', accountId: 'ada' };

const findLoginPage = () => screen.findByLabelText('Login or Sign up');
const queryLoginPage = () => screen.queryByLabelText('Login or Sign up');

/** Remembers which session the screens show. */
let shownToken: string | undefined;

function Follow(request: SignInRequest) {
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const { auth } = useSession();
  useEffect(() => {
    shownToken = auth?.token;
  }, [auth]);
  return (
    <Pressable role="button" onPress={() => openAuthAnywhereModal(request)}>
      <Text>Follow</Text>
    </Pressable>
  );
}

const Orders = ({ onAuthSuccess }: { onAuthSuccess: () => void }) =>
  useSession().auth ? null : <AuthTakeover.UnauthedPage redirect="/orders" onAuthSuccess={onAuthSuccess} />;

describe('an action that needs somebody', () => {
  async function follow(request: SignInRequest) {
    renderInApp(
      <AuthAnywhereModalProvider>
        <AuthAnywhereModalWrapper />
        <Follow {...request} />
      </AuthAnywhereModalProvider>,
    );
    fireEvent.press(await screen.findByRole('button', { name: 'Follow' }));
  }

  test('asks for a sign-in, and runs once the screens know who signed in', async () => {
    const onAuthSuccess = jest.fn(() => expect(shownToken).toBe('a.b.c'));
    await follow({ callbacks: { onAuthSuccess }, presentation: { title: 'Follow Ada & co' } });
    await findLoginPage();
    expect(loginPage.uri).toBe(
      'http://127.0.0.1:4000/login?isWebview=true&region=US&title=Follow%2520Ada%2520%2526%2520co',
    );

    post(success, 'http://localhost:4000/login');
    expect(getSession().auth).toBeNull();

    post(success);
    expect(getSession().auth).toEqual({ type: 'account', token: 'a.b.c', userId: 'ada' });
    await waitFor(() => expect(onAuthSuccess).toHaveBeenCalledTimes(1));
    expect(queryLoginPage()).toBeNull();
  });

  test('waits for a network that is gone', async () => {
    await follow({});
    await findLoginPage();
    act(() => loginPage.onError?.());
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    act(() => loginPage.onLoad?.());
    expect(screen.queryByText(/^We can't reach this page/)).toBeNull();
  });

  test.each([
    ['runs at once for an account', () => signInAs('ada'), true],
    ['asks door staff for an account too', signInWithPin, false],
  ])('%s', async (_, signIn, runs) => {
    signIn();
    const onAuthSuccess = jest.fn();
    await follow({ callbacks: { onAuthSuccess } });
    expect(onAuthSuccess).toHaveBeenCalledTimes(runs ? 1 : 0);
    expect(!queryLoginPage()).toBe(runs);
  });

  test.each([
    ['a refusal', { success: false, message: 'Too many attempts' }, 'Too many attempts'],
    ['a success without an account', { success: true, token: 'eyJsecret' }, /can't read/],
    ['something else than JSON', 'eyJsecret', /can't read/],
  ])('is given up after %s', async (_, message, reason) => {
    const onAuthSuccess = jest.fn();
    await follow({ callbacks: { onAuthSuccess } });
    await findLoginPage();
    post(message);
    expect(await screen.findByText(reason)).toBeVisible();
    expect(screen.getByText(/^There was an error logging in/)).toBeVisible();
    expect(screen.queryByText(/eyJ/)).toBeNull();
    expect(queryLoginPage()).toBeNull();
    expect(getSession().auth).toBeNull();
    expect(onAuthSuccess).not.toHaveBeenCalled();
  });
});

describe('the takeover', () => {
  test('gives way to its redirect, although the screen is gone by then', async () => {
    const onAuthSuccess = jest.fn();
    renderInApp(<Orders onAuthSuccess={onAuthSuccess} />);
    fireEvent.press(await screen.findByRole('button', { name: 'Login or Sign up' }));
    await findLoginPage();
    post(success);
    await waitFor(() => expect(currentAddress()).toBe('/orders'));
    expect(onAuthSuccess).not.toHaveBeenCalled();
  });

  test('lets nobody in who has closed the page for codes', async () => {
    renderInApp(<AuthTakeover.Base />);
    fireEvent.press(await screen.findByRole('button', { name: 'Ticket scanner' }));
    const release = localServer.hold('ticketScanner.login');
    fireEvent.changeText(screen.getByLabelText('Confirmation code'), 'DOOR01');
    await waitFor(() => expect(localServer.callsTo('ticketScanner.login')).toHaveLength(1));
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    release();
    await answered();
    expect(getSession().auth).toBeNull();
  });

  test('lets door staff in with the code of their event', async () => {
    const requests = jest.spyOn(globalThis, 'fetch');
    const logins = () => requests.mock.calls.filter(([address]) => String(address).endsWith('ticketScanner.login'));
    renderInApp(<AuthTakeover.Base />);
    fireEvent.press(await screen.findByRole('button', { name: 'Ticket scanner' }));
    const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Confirmation code'), code);

    type('WRONG');
    expect(logins()).toHaveLength(0);
    type('WRONG1');
    expect(await screen.findByText("That code doesn't open any event.")).toBeVisible();
    expect(screen.getByText('Please make sure you are entering the correct code')).toBeVisible();
    type('WRONG');
    type('WRONG1');
    await waitFor(() => expect(logins()).toHaveLength(2));

    type('');
    const mend = localServer.cutOff('ticketScanner.login');
    type('DOOR01');
    await screen.findByText('Check your connection and try again.');
    expect(screen.getByLabelText('Confirmation code')).toHaveProp('aria-invalid', false);
    mend();
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    await waitFor(() => expect(getSession().auth).toMatchObject({ type: 'pin', pin: 'DOOR01' }));
    const { auth } = getSession();
    if (auth?.type !== 'pin') throw new Error('Nobody is signed in');
    expect(currentAddress()).toBe(`/groups/${auth.groupId}/event/${auth.eventId}`);
    expect(screen.queryByText('Enter your code')).toBeNull();
  });
});
