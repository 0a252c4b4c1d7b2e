import type { PropsWithChildren } from 'react';
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type BaseAnimationBuilder,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Direction = 'up' | 'down' | 'left' | 'right';

interface FlingProps extends PropsWithChildren {
  /** Owned by the caller, who can derive other styles from them. */
  xOffset: SharedValue<number>;
  yOffset: SharedValue<number>;
  /** Runs when the content is gone, and also when its flight was cut short. */
  callback: () => void;
  duration?: number;
  translateX?: number;
  translateY?: number;
  allowedInteractionDirections?: readonly Direction[];
  style?: StyleProp<ViewStyle>;
  entering?: BaseAnimationBuilder | typeof BaseAnimationBuilder;
  exiting?: BaseAnimationBuilder | typeof BaseAnimationBuilder;
}

export const buildWithTimingConfig = (duration: number) => ({ duration, easing: Easing.bezier(0.25, 0.1, 0.25, 1) });

const windowWidth = Dimensions.get('window').width;
const everyDirection = ['up', 'down', 'left', 'right'] as const;

/** Lets its content be flung away. */
export function Fling({
  xOffset,
  yOffset,
  callback,
  duration = 300,
  translateX = windowWidth,
  translateY = 100,
  allowedInteractionDirections = everyDirection,
  style,
  entering,
  exiting,
  children,
}: FlingProps) {
  const flights = {
    up: { recognised: Directions.UP, offset: yOffset, distance: -translateY },
    down: { recognised: Directions.DOWN, offset: yOffset, distance: translateY },
    left: { recognised: Directions.LEFT, offset: xOffset, distance: -translateX },
    right: { recognised: Directions.RIGHT, offset: xOffset, distance: translateX },
  };
  const timing = buildWithTimingConfig(duration);
  const gestures = allowedInteractionDirections.map((direction) => {
    const { recognised, offset, distance } = flights[direction];
    return Gesture.Fling()
      .direction(recognised)
      .onStart(() => offset.set(withTiming(distance, timing, () => scheduleOnRN(callback))));
  });
  const flight = useAnimatedStyle(() => ({
    transform: [{ translateY: yOffset.get() }, { translateX: xOffset.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Race(...gestures)}>
      {/* An entering animation takes over its view's transform, so the flight has a view of its own. */}
      <Animated.View entering={entering} exiting={exiting} style={style}>
        <Animated.View style={flight}>{children}</Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}
