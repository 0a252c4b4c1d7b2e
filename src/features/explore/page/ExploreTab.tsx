import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { EXPLORE_HEADER_TEXT } from '@/ui/foundation/tokens/measures';

interface Props {
  header: string;
  index: number;
  isActive: boolean;
  scrollX: SharedValue<number>;
  onPress: () => void;
}

export function ExploreTab({ header, index, isActive, scrollX, onPress }: Props) {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollX.get(), [index - 1, index, index + 1], [0.5, 1, 0.5], Extrapolation.CLAMP),
  }));
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      hitSlop={{ left: 5, right: 5 }}
      onPress={() => {
        haptic('light');
        onPress();
      }}
      style={styles.tab}
    >
      <Animated.View style={fading}>
        <Header variants={['h6', 'center']} style={styles.label}>
          {header}
        </Header>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: { minWidth: 44, height: 44, justifyContent: 'center' },
  // The shadow keeps the label readable on a bright video.
  label: { color: EXPLORE_HEADER_TEXT.color, textShadowColor: Colors.black, textShadowRadius: 6 },
});
