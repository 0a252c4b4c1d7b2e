import { Bookmark } from 'lucide-react-native';
import { useLayoutEffect, useRef } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { THEME } from '@/ui/foundation/tokens/theme';

interface Props extends Omit<PressableProps, 'style' | 'onPress'> {
  isLiked: boolean;
  onPress: () => void;
  /** The event that a recycled row shows. Only the one that was pressed is animated. */
  recyclingKey?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

type Layer = { scale: SharedValue<number>; opacity: SharedValue<number> };
type Layers = { liked: Layer; unliked: Layer };

const POP = { duration: 150, dampingRatio: 0.9 };

function rest({ liked, unliked }: Layers, isLiked: boolean) {
  liked.scale.set(isLiked ? 1 : 0);
  liked.opacity.set(isLiked ? 1 : 0);
  unliked.scale.set(1);
  unliked.opacity.set(isLiked ? 0 : 1);
}

function popIn({ liked, unliked }: Layers) {
  unliked.scale.set(withSpring(1.66, POP));
  unliked.opacity.set(withTiming(0, { duration: 220 }, (finished) => finished && unliked.scale.set(1)));
  liked.scale.set(0);
  liked.opacity.set(0);
  liked.scale.set(withSequence(withSpring(1.66, POP), withSpring(1, { duration: 240, dampingRatio: 0.7 })));
  liked.opacity.set(withTiming(1, { duration: 240 }));
}

function shrinkOut({ liked, unliked }: Layers) {
  liked.scale.set(withSpring(0, { duration: 320 }));
  liked.opacity.set(withTiming(0, { duration: 160 }));
  unliked.opacity.set(1);
  unliked.scale.set(
    withSequence(withSpring(0.66, { stiffness: 1500, damping: 60 }), withSpring(1, { stiffness: 3000, damping: 60 })),
  );
}

function useLayer(startScale: number, startOpacity: number) {
  const scale = useSharedValue(startScale);
  const opacity = useSharedValue(startOpacity);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
  return [{ scale, opacity }, style] as const;
}

/** The save button of an event's row. */
export function BookmarkToggle({ isLiked, onPress, recyclingKey = '', size = 16, style, ...pressable }: Props) {
  const [liked, likedStyle] = useLayer(Number(isLiked), Number(isLiked));
  const [unliked, unlikedStyle] = useLayer(1, Number(!isLiked));
  const shown = useRef(isLiked);
  const pressedKey = useRef<string>(undefined);

  useLayoutEffect(() => {
    if (shown.current === isLiked) return;
    const layers = { liked, unliked };
    if (pressedKey.current !== recyclingKey) rest(layers, isLiked);
    else if (isLiked) popIn(layers);
    else shrinkOut(layers);
    shown.current = isLiked;
    pressedKey.current = undefined;
  }, [isLiked, recyclingKey, liked, unliked]);

  function handlePress() {
    if (!isLiked) haptic('light');
    pressedKey.current = recyclingKey;
    onPress();
  }

  return (
    <Pressable
      role="button"
      aria-label={isLiked ? 'Remove bookmark' : 'Save event'}
      hitSlop={24}
      {...pressable}
      onPress={handlePress}
      style={[styles.toggle, style]}
    >
      <View style={{ width: size, height: size }}>
        <Animated.View style={[StyleSheet.absoluteFill, unlikedStyle]}>
          <Bookmark size={size} strokeWidth={2} color={THEME.dark.mutedForeground} />
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, likedStyle]}>
          <Bookmark size={size} strokeWidth={2} color={Colors.white} fill={Colors.white} />
        </Animated.View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  toggle: { padding: 4, alignItems: 'center', justifyContent: 'center' },
});
