import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getSession, updateSession } from '@/services/session/session';
import { createSessions } from '../../../server/world/accounts/sessions';
import { currentAddress, renderInApp, sample, signInAs, signInWithPin } from '../../../test/localServer';
import { Magic } from './Magic';

const base64 = (text: string) => Buffer.from(text).toString('base64');
const token = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;
const open = (parameter: string) =>
  renderInApp(<Magic />, { route: 'magic/[token]', url: `/magic/${encodeURIComponent(parameter)}` });

beforeEach(signInWithPin);

test.each([
  ['as it is', String],
  ['in base64', base64],
])('a link with a token %s signs in, whoever was signed in before', async (_, write) => {
  signInAs('ada');
  const { auth } = getSession();
  signInWithPin();
  open(write(auth?.token ?? ''));
  await waitFor(() => expect(currentAddress()).toBe('/'));
  expect(getSession().auth).toEqual(auth);
});

/** As the server has signed it so many days before today. */
const issue = (who: string, daysAgo: number) =>
  createSessions({ secret: 'test', lifetime: (30 - daysAgo) * 86_400 }).issue({
    id: sample.account(who)._id,
    type: 'account',
  });

test.each([
  ['an older link to the own account leaves', 'ada', 9, false],
  ['a newer link to the own account replaces', 'ada', 1, true],
  ['an older link to another account replaces', 'ben', 9, true],
])('%s the session, also where it starts the app', async (_, who, daysAgo, replaces) => {
  const [present, link] = [issue('ada', 5), issue(who, daysAgo)];
  updateSession({ auth: null, isLoading: true });
  open(link);
  await waitFor(() => expect(currentAddress()).toMatch('/magic/'));
  const auth = { type: 'account', userId: sample.account('ada')._id, token: present } as const;
  act(() => updateSession({ auth, isLoading: false }));
  await waitFor(() => expect(currentAddress()).toBe('/'));
  expect(getSession().auth?.token).toBe(replaces ? link : present);
});

test.each([
  ['nothing readable', 'abc'],
  ['a token without an account', token({ payload: {} })],
  ['a token without payload', token({ id: 'ada' })],
  ['the token of door staff', token({ id: 'p', type: 'pin', payload: {} })],
])('a link with %s changes nothing and leads home', async (_, parameter) => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { auth } = getSession();
  open(parameter);
  fireEvent.press(await screen.findByRole('button', { name: "Let's get you home" }));
  await waitFor(() => expect(currentAddress()).toBe('/'));
  expect(getSession().auth).toBe(auth);
  expect(log).toHaveBeenLastCalledWith('Invalid token received');
});
