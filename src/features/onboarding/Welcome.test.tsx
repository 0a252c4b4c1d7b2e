import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { currentAddress, renderInApp, signInAs, signInWithPin } from '../../../test/localServer';
import { Welcome } from './Welcome';

const start = () => renderInApp(<Welcome />, { route: 'welcome', url: '/welcome' });

beforeEach(() => AsyncStorage.clear());

test('who only wants to look around takes the short path, once for two presses', async () => {
  start();
  const browse = await screen.findByRole('button', { name: 'Browse events' });
  act(() => {
    fireEvent.press(browse);
    fireEvent.press(browse);
  });
  await waitFor(() => expect(currentAddress()).toBe('/allowLocation'));
  act(() => router.back());
  await waitFor(() => expect(currentAddress()).toBe('/welcome'));
});

test('an account goes on to the first step, and door staff do not', async () => {
  signInWithPin();
  start();
  await screen.findByRole('button', { name: 'Login or Sign up' });
  expect(currentAddress()).toBe('/welcome');
  act(() => signInAs('ada'));
  await waitFor(() => expect(currentAddress()).toBe('/startOnboarding'));
});
