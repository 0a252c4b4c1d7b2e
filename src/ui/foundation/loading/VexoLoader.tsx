import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { word } from '../icons/markOutlines';
import { Colors } from '../tokens/colors';

const AnimatedPath = Animated.createAnimatedComponent(Path);

type OutlineProps = { outline: string; length: number; progress: SharedValue<number> };

function Outline({ outline, length, progress }: OutlineProps) {
  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: 2 * length * (1 - progress.get()) }));
  return (
    <AnimatedPath
      d={outline}
      stroke={Colors.primary}
      strokeWidth={10}
      strokeDasharray={[length, length]}
      animatedProps={animatedProps}
    />
  );
}

/** The brand's word as an outline that goes and comes while content loads. */
export function VexoLoader() {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withTiming(1, { duration: 4000, easing: Easing.linear }), -1));
  }, [progress]);
  return (
    <View role="progressbar" aria-label="Loading" style={{ alignItems: 'center', justifyContent: 'center' }}>
      <Svg width={200} height={40} viewBox="0 0 1200 419">
        {word.map((part) => (
          <Outline key={part.outline} progress={progress} {...part} />
        ))}
      </Svg>
    </View>
  );
}

/** Fills the screen while its content loads. */
export const EventVisualsLoader = () => (
  <View className="flex-1 items-center justify-center">
    <VexoLoader />
  </View>
);
