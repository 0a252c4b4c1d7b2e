import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';

interface PressScaleOptions {
  scaleTo?: number;
  scaleHeightOnly?: boolean;
  disabled?: boolean;
}

function usePressScale(
  animate: (scale: number) => number,
  { scaleTo = 0.98, scaleHeightOnly = false, disabled = false }: PressScaleOptions,
) {
  const scale = useSharedValue(1);
  const scaleAnimatedStyle = useAnimatedStyle(() => ({
    transform: [scaleHeightOnly ? { scaleY: scale.get() } : { scale: scale.get() }],
  }));
  return {
    scaleAnimatedStyle,
    onPressIn: () => {
      if (!disabled) scale.set(animate(scaleTo));
    },
    onPressOut: () => scale.set(animate(1)),
  };
}

/** Reaches the pressed size within 60 ms at the usual mass, with a hint of bounce. */
export const SPRING = { stiffness: 200, damping: 5 };

/** The press of the style-object controls: shrinks with a spring. Also for cards with a pressable of their own. */
export const usePressableScaled = ({ mass = 0.05, ...options }: PressScaleOptions & { mass?: number } = {}) =>
  usePressScale((scale) => withSpring(scale, { ...SPRING, mass }), options);

/** The press of the class-name controls. */
export const usePressTimed = () => usePressScale((scale) => withTiming(scale, { duration: 100 }), {});
