import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '../press/Pressable';
import { Colors } from '../tokens/colors';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

interface CustomBackdropProps extends Pick<BottomSheetBackdropProps, 'animatedIndex' | 'style'> {
  /** The least and the greatest opacity. */
  opacityRange?: readonly [number, number];
  onPress?: () => void;
}

/** Dims the screen while a sheet rises, and takes the touches outside the sheet. */
export function CustomBackdrop({ animatedIndex, opacityRange = [0, 0.6], style, onPress }: CustomBackdropProps) {
  const [least, greatest] = opacityRange;
  const dimming = useAnimatedStyle(() => ({
    opacity: Math.min(Math.max(animatedIndex.get() + 1, least), greatest),
  }));
  return (
    <AnimatedPressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[style, { backgroundColor: Colors.black }, dimming]}
    />
  );
}
