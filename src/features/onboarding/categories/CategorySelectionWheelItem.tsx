import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import type { DiscoverCategory } from '@/features/event-feeds/useListCategories';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { type ImageTransformOptions, VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useEntrance } from '../kit/entrance';
import { FittedText } from '../kit/FittedText';
import {
  type Anchor,
  BORDER_RADIUS,
  CARD_SIZE,
  interpolatePosition,
  SLIDE_IN_DURATION_MS,
  SLIDE_IN_OFFSET,
  SLIDE_IN_STAGGER_DURATION_MS,
  TOTAL_POSITIONS,
  WHEEL_POSITIONS,
  wrap,
} from './wheel';

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

const BLUR_INTENSITY_SCALE = 6;
const BLUR_OVERHANG = 2;

function valueAt(position: SharedValue<number>, property: keyof Anchor) {
  'worklet';
  return interpolatePosition(WHEEL_POSITIONS, position.get(), property);
}

interface Props {
  category: DiscoverCategory;
  index: number;
  totalItems: number;
  currentIndex: SharedValue<number>;
  isSelected: boolean;
  onPress: () => void;
}

/** One card of the wheel. Its place and its look follow `currentIndex` on the UI thread. */
export function CategorySelectionWheelItem({ category, index, totalItems, currentIndex, isSelected, onPress }: Props) {
  const { isIOS } = usePlatform();
  const entrance = useEntrance(index * SLIDE_IN_STAGGER_DURATION_MS, SLIDE_IN_DURATION_MS);
  const position = useDerivedValue(() => (wrap(index - currentIndex.get(), totalItems) / totalItems) * TOTAL_POSITIONS);

  const placement = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    zIndex: Math.round(valueAt(position, 'z')),
    transform: [
      { translateX: valueAt(position, 'x') },
      { translateY: valueAt(position, 'y') + SLIDE_IN_OFFSET * (1 - entrance.get()) },
      { scale: valueAt(position, 'scale') },
    ],
  }));
  const colour = useAnimatedStyle(() => ({
    opacity: isSelected ? 1 : interpolate(valueAt(position, 'scale'), [0.85, 1], [0, 1], 'clamp'),
  }));
  const tint = useAnimatedStyle(() => ({ opacity: valueAt(position, 'tint') }));
  const blur = useAnimatedStyle(() => ({ opacity: valueAt(position, 'blur') > 0.5 ? 1 : 0 }));
  const blurProps = useAnimatedProps(() => ({ intensity: valueAt(position, 'blur') * BLUR_INTENSITY_SCALE }));

  const picture = (transformOptions: ImageTransformOptions) => (
    <VexoImage
      source={{ uri: category.categorySelectionImageUrl }}
      placeholder={category.blurhash}
      transformOptions={transformOptions}
      contentFit="cover"
      style={styles.layer}
    />
  );

  return (
    <Animated.View style={[styles.place, placement]}>
      <Pressable
        role="checkbox"
        aria-label={category.title}
        aria-checked={isSelected}
        onPress={onPress}
        style={styles.card}
      >
        {picture({ saturation: 0 })}
        <Animated.View style={[styles.layer, colour]}>
          {picture({ brightness: isIOS && !isSelected ? 1 : 1.2 })}
        </Animated.View>
        <View style={[styles.layer, styles.label]}>
          <FittedText variant="h3" isCentered style={styles.title}>
            {category.title}
          </FittedText>
        </View>
        <Animated.View style={[styles.layer, styles.tint, tint]} />
        {isSelected && <View style={[styles.layer, styles.selection]} />}
      </Pressable>
      {/* On phones a blur view keeps the opacity that it began with, so the view around it fades. */}
      <Animated.View style={[styles.blur, blur]}>
        <AnimatedBlurView tint="dark" animatedProps={blurProps} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    width: CARD_SIZE,
    height: CARD_SIZE,
    borderRadius: BORDER_RADIUS,
    boxShadow: `0 6px 12px ${toRGBA(Colors.black, 0.4)}`,
  },
  card: { flex: 1, overflow: 'hidden', borderRadius: BORDER_RADIUS, backgroundColor: Colors.backgroundDarker },
  // A mouse must drag the ring, not the picture.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  label: { justifyContent: 'center', padding: Spacing.L, backgroundColor: toRGBA(Colors.black, 0.3) },
  title: {
    paddingVertical: Spacing.XL,
    paddingHorizontal: Spacing.M,
    textShadowColor: Colors.black,
    textShadowRadius: 10,
  },
  tint: { backgroundColor: Colors.black },
  selection: { borderWidth: 2, borderColor: Colors.white, borderRadius: BORDER_RADIUS },
  blur: {
    position: 'absolute',
    inset: -BLUR_OVERHANG,
    overflow: 'hidden',
    borderRadius: BORDER_RADIUS + BLUR_OVERHANG,
    pointerEvents: 'none',
  },
});
