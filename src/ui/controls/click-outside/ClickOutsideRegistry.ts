import type { RefObject } from 'react';
import type { View } from 'react-native';
import { measureFrame, type Point } from '@/platform/input/touches';

type ViewRef = RefObject<View | null>;

const callbacks = new Map<ViewRef, () => void>();

/** A view that is registered already keeps its callback. */
export function register(ref: ViewRef, callback: () => void) {
  if (!callbacks.has(ref)) callbacks.set(ref, callback);
}
export const unregister = (ref: ViewRef) => void callbacks.delete(ref);

/** Those that stood there when the touch began. */
let standing: (View | null)[] = [];

export function onTouchStart() {
  standing = [...callbacks.keys()].map(({ current }) => current);
}

/**
 * Tells every registered view that the tap missed. Its edge belongs to a view. What a tap has only just opened, or given
 * the focus, isn't told: it may have moved away under the finger.
 */
export function onTouch(tap: Point) {
  for (const [{ current: view }, callback] of callbacks) {
    if (!view || !standing.includes(view)) continue;
    measureFrame(view, ({ x, y, width, height }) => {
      if (tap.x < x || tap.x > x + width || tap.y < y || tap.y > y + height) callback();
    });
  }
}
