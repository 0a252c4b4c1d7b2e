import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { currentAddress, renderInApp } from '../../../test/localServer';
import { useHasUsedAppBeforeContext } from './HasUsedAppBefore';

const KEY = 'has_used_app_before';

function Device() {
  const { hasUsedAppBefore, setHasUsedAppBefore, resetHasUsedAppBefore } = useHasUsedAppBeforeContext();
  return (
    <>
      <Text>{hasUsedAppBefore ? 'known' : 'new'}</Text>
      <Text onPress={setHasUsedAppBefore}>Finish</Text>
      <Text onPress={resetHasUsedAppBefore}>Start over</Text>
    </>
  );
}

test.each([
  ['new', 'without an entry', () => AsyncStorage.removeItem(KEY)],
  ['known', 'with any entry', () => AsyncStorage.setItem(KEY, 'no')],
  [
    'new',
    'whose storage fails',
    async () => jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('full')),
  ],
])('takes for %s a device %s', async (expected, _, prepare) => {
  await prepare();
  renderInApp(<Device />);
  expect(await screen.findByText(expected)).toBeOnTheScreen();
});

test('remembers the end of onboarding', async () => {
  await AsyncStorage.removeItem(KEY);
  renderInApp(<Device />);
  fireEvent.press(await screen.findByText('Finish'));
  expect(await screen.findByText('known')).toBeOnTheScreen();
  expect(await AsyncStorage.getItem(KEY)).toBe('yup!');
});

test('starts over only when that is confirmed', async () => {
  renderInApp(<Device />);
  fireEvent.press(await screen.findByText('Start over'));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(await AsyncStorage.getItem(KEY)).toBe('yup!');

  fireEvent.press(screen.getByText('Start over'));
  fireEvent.press(screen.getByRole('button', { name: 'Reset' }));
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});
