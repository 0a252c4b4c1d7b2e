import type { PressableProps } from 'react-native';

/** Lets a pressable act as the finger comes down, not as it lifts. */
export function onTouchDown(act: () => void) {
  const pressable: PressableProps & { delayPressIn: number } = {
    onPressIn: act,
    // Browsers would wait first, and leave out a quick tap.
    delayPressIn: 0,
    // Screen readers press without touching.
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityAction: act,
  };
  return pressable;
}
