import { type PropsWithChildren, useRef } from 'react';
import { View } from 'react-native';
import { type Point, watchTouches } from '@/platform/input/touches';
import { onTouch, onTouchStart } from './ClickOutsideRegistry';

type Props = PropsWithChildren<{ activateOnSwipe?: boolean; swipeThreshold?: number }>;

const isInRange = (value: number, centre: number, threshold: number) => Math.abs(value - centre) < threshold;

/** Sees every touch in the app without taking any, for the views that close on a tap outside them. */
export function ClickOutsideProvider({ children, activateOnSwipe = false, swipeThreshold = 8 }: Props) {
  const startPoint = useRef<Point>(undefined);

  function onStart(point: Point) {
    startPoint.current = point;
    onTouchStart();
  }

  function onEnd(end: Point) {
    const start = startPoint.current ?? end;
    startPoint.current = undefined;
    const isTap = isInRange(end.x, start.x, swipeThreshold) && isInRange(end.y, start.y, swipeThreshold);
    if (isTap || activateOnSwipe) onTouch(end);
  }

  return (
    <View style={{ flex: 1 }} {...watchTouches(onStart, onEnd)}>
      {children}
    </View>
  );
}
