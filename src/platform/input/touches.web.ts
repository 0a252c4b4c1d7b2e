import type { LayoutRectangle, PointerEvent, View, ViewProps } from 'react-native';
import type { Point } from './touches';

const pointOf = ({ nativeEvent }: PointerEvent) => ({ x: nativeEvent.clientX, y: nativeEvent.clientY });

/** A mouse makes no touches, but fingers and mice are both pointers. */
export const watchTouches = (onStart: (point: Point) => void, onEnd: (point: Point) => void): ViewProps => ({
  onPointerDown: (event) => onStart(pointOf(event)),
  onPointerUp: (event) => onEnd(pointOf(event)),
});

/** The browser's `measure` ignores transforms, and so the place of everything in a sheet. */
export const measureFrame = (view: View, report: (frame: LayoutRectangle) => void) =>
  view.measureInWindow((x, y, width, height) => report({ x, y, width, height }));

/** Lets a library that calls `measure` itself find what stands in a sheet. */
export function countTransforms(view: View | null) {
  if (view)
    view.measure = (report) => measureFrame(view, ({ x, y, width, height }) => report(0, 0, width, height, x, y));
}
