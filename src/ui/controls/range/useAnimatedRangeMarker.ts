import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedReaction, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptic } from '@/ui/foundation/press/haptics';
import { crossedStop, nearestStop } from './stops';

export const DefaulSpringConfig = { mass: 0.8, damping: 18, stiffness: 150 };
export const HitSlopConfig = { top: 50, bottom: 50, left: 50, right: 50 };

export interface MarkerMotion {
  offset: SharedValue<number>;
  allSnapPoints: number[];
  /** The stops on which the marker may come to rest. */
  validSnapPoints: number[];
  onChange: (index: number) => void;
  onDragChange?: (index: number) => void;
}

export function useAnimatedRangeMarker({
  offset,
  allSnapPoints,
  validSnapPoints,
  onChange,
  onDragChange,
}: MarkerMotion) {
  function cross(index: number) {
    haptic('light');
    onDragChange?.(index);
  }

  function springTo(stop: number) {
    'worklet';
    const feelStop = () => {
      'worklet'; // React Compiler takes this out of here, and the UI thread may call no plain function
      scheduleOnRN(haptic, 'light');
    };
    offset.set(withSpring(stop, DefaulSpringConfig, feelStop));
    // Whoever lets go may press "Apply" before the spring has ended.
    scheduleOnRN(onChange, allSnapPoints.indexOf(stop));
  }

  const gesture = Gesture.Pan()
    .hitSlop(HitSlopConfig)
    // Only a move sideways is a drag, or scrolling the sheet would move prices.
    .activeOffsetX([-3, 3])
    .failOffsetY([-10, 10])
    .onChange(({ changeX }) => offset.set(offset.get() + changeX))
    .onFinalize(() => springTo(nearestStop(offset.get(), validSnapPoints)));

  useAnimatedReaction(
    () => offset.get(),
    (now, before) => {
      const index = before === null ? -1 : crossedStop(before, now, allSnapPoints);
      if (index >= 0) scheduleOnRN(cross, index);
    },
  );

  const animatedMarkerStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return { gesture, springTo, animatedMarkerStyle };
}
