import { View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

type Colors = { activeColor: string; inactiveColor: string };

interface Props extends Colors {
  count: number;
  selectedIndex: number;
  /** Keeps the dots before the selected one lit. */
  additive?: boolean;
}

export const PaginationDots = ({ count, selectedIndex, additive = false, ...colors }: Props) => (
  <View
    accessible
    role="img"
    aria-label={`Page ${selectedIndex + 1} of ${count}`}
    className="flex-row items-center justify-center gap-2"
  >
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
      <Dot key={index} isActive={additive ? index <= selectedIndex : index === selectedIndex} {...colors} />
    ))}
  </View>
);

function Dot({ isActive, activeColor, inactiveColor }: Colors & { isActive: boolean }) {
  const progress = useDerivedValue(() => withTiming(isActive ? 1 : 0, { duration: 220 }));
  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [inactiveColor, activeColor]),
  }));
  return <Animated.View className="size-2 rounded-full" style={fill} />;
}
