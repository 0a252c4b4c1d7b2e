import { Keyboard, Platform } from 'react-native';
import { readKeyboardHeight } from './keyboard';

jest.mock('react-native-keyboard-controller', () => ({})); // its native half is missing here

test.each([
  ['ios', 336, 336],
  ['android', 300, 348],
  ['android', undefined, 0],
] as const)('on %s a keyboard of %s covers %s above a system bar of 48', (os, height, covered) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(height && { screenX: 0, screenY: 0, width: 390, height });
  expect(readKeyboardHeight(48)).toBe(covered);
});
