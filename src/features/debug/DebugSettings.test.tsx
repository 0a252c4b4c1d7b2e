import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '../../../test/localServer';
import { DebugSettings } from './DebugSettings';

test('the stored flags are listed, and a change is stored with the others', async () => {
  await AsyncStorage.setItem('debug-config', '{"first":true,"second":false}');
  renderInApp(<DebugSettings />);
  fireEvent.press(await screen.findByRole('switch', { name: 'second' }));

  await screen.findByRole('switch', { name: 'second', checked: true });
  expect(screen.getByText('Changes will take effect on the next app launch')).toBeOnTheScreen();
  expect(await AsyncStorage.getItem('debug-config')).toBe('{"first":true,"second":true}');
});
