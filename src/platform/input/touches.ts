import type { GestureResponderEvent, LayoutRectangle, View, ViewProps } from 'react-native';

/** From the top left corner of the screen. */
export type Point = { x: number; y: number };

const pointOf = ({ nativeEvent }: GestureResponderEvent) => ({ x: nativeEvent.pageX, y: nativeEvent.pageY });

/** Properties of a view that report where each touch inside it starts and ends, whoever answers the touch. */
export const watchTouches = (onStart: (point: Point) => void, onEnd: (point: Point) => void): ViewProps => ({
  onTouchStart: (event) => onStart(pointOf(event)),
  onTouchEnd: (event) => onEnd(pointOf(event)),
});

/** A phone's `measure` counts transforms already; the browser's has to be taught. */
export const countTransforms = (_view: View | null) => {};

/** Where a view stands, in the same terms as the touches. */
export const measureFrame = (view: View, report: (frame: LayoutRectangle) => void) =>
  view.measure((_left, _top, width, height, x, y) => report({ x, y, width, height }));
