import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentAddress, renderInApp, signInAs, signInWithPin } from '../../../test/localServer';
import { Welcome } from './Welcome';

const start = () => renderInApp(<Welcome />, { route: 'welcome', url: '/welcome' });
const hasUsedApp = async () => (await AsyncStorage.getItem('has_used_app_before')) !== null;

beforeEach(() => AsyncStorage.clear());

test('leads on whoever only wants to look around', async () => {
  start();
  fireEvent.press(await screen.findByRole('button', { name: 'Browse events' }));
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  expect(await hasUsedApp()).toBe(true);
});

test('lets an account pass, and door staff not', async () => {
  signInWithPin();
  start();
  await screen.findByRole('button', { name: 'Login or Sign up' });
  expect(currentAddress()).toBe('/welcome');
  act(() => signInAs('ada'));
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  expect(await hasUsedApp()).toBe(true);
});
