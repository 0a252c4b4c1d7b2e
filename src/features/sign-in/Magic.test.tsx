import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getSession } from '@/services/session/session';
import { currentAddress, renderInApp, signInAs, signInWithPin } from '../../../test/localServer';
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
