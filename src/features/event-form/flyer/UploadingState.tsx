import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import Svg, { Rect } from 'react-native-svg';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing } from '@/ui/foundation/tokens/measures';

const AnimatedRect = Animated.createAnimatedComponent(Rect);

const OPACITY_RANGE = 0.25;
const OPACITY_CYCLES = 2;
const MIN_OPACITY = 0.75;

/** A box that breathes while a line runs around it. */
export function UploadingState({ aspectRatio }: { aspectRatio: number }) {
  const { palette } = useEventVisualsContext();
  const { size, onLayout } = useComponentSize();
  const perimeter = size ? 2 * (size.width + size.height) : 0;

  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withTiming(2, { duration: 5000, easing: Easing.linear }), -1));
  }, [progress]);
  const motion = useAnimatedProps(() => ({
    strokeDashoffset: perimeter * (2 - progress.get()),
    fillOpacity: OPACITY_RANGE * Math.sin(OPACITY_CYCLES * Math.PI * progress.get()) + MIN_OPACITY,
  }));

  return (
    <View
      role="progressbar"
      aria-label="Uploading the flyer"
      onLayout={onLayout}
      style={{ aspectRatio, borderRadius: Sizing.L, overflow: 'hidden' }}
    >
      <Svg width="100%" height="100%">
        <AnimatedRect
          width="100%"
          height="100%"
          rx={Sizing.L}
          fill={Colors.greyMediumLight}
          stroke={palette.accentColor}
          strokeWidth={5}
          strokeDasharray={[perimeter, perimeter]}
          animatedProps={motion}
        />
      </Svg>
    </View>
  );
}
