import type { PressableProps } from 'react-native';
import { countsAsTouch } from './countsAsPress';
import { skipClick } from './skipClick';

/** How long a tap takes. Other presses are timed as the finger lifts, and the two halves of a double tap may be of both kinds. */
const TAP_MS = 100;

/** Lets a pressable act as the finger comes down, not as it lifts. */
export function onTouchDown(act: () => void, { disabled = false } = {}) {
  const pressable: PressableProps & { delayPressIn: number } = {
    disabled,
    onPressIn(event) {
      // By the time the finger lifts, another screen may lie under it.
      skipClick();
      if (countsAsTouch(event, TAP_MS)) act();
    },
    // Browsers would wait first, and leave out a quick tap.
    delayPressIn: 0,
    // Screen readers press without touching, also what is disabled.
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityAction: disabled ? undefined : act,
  };
  return pressable;
}
