import type { GestureResponderEvent } from 'react-native';

/** Longer than the two halves of a double tap lie apart, shorter than it takes to read a new screen. */
export const DOUBLE_TAP_MS = 400;
/** How far from each other the two halves may land, in points. */
const REACH = 24;

let last: { x: number; y: number; time: number } | undefined;

/**
 * Whether a press is one of its own. A second one at the same place within a moment belongs to the first, and would
 * press what has come under the finger since. Keys and screen readers press at no place, and always count.
 */
export function countsAsPress(x?: number, y?: number, time?: number) {
  if (x === undefined || y === undefined || time === undefined) return true;
  if (last && time - last.time < DOUBLE_TAP_MS && Math.hypot(x - last.x, y - last.y) <= REACH) return false;
  last = { x, y, time };
  return true;
}

export function countsAsTouch(event?: GestureResponderEvent, msToLift = 0) {
  const { pageX, pageY, timestamp } = event?.nativeEvent ?? {};
  return countsAsPress(pageX, pageY, timestamp && timestamp + msToLift);
}

/** Gives a handler to one of the toolkit's views, for presses that count. */
export const oncePerTap = (onPress?: ((event: GestureResponderEvent) => void) | null) =>
  onPress ? (event: GestureResponderEvent) => countsAsTouch(event) && onPress(event) : undefined;

/** Called by what people press in quick succession: the next press counts, however soon it comes. */
export function mayPressAgain() {
  last = undefined;
}
