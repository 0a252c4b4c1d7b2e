import { Minus, Plus } from 'lucide-react-native';
import { useEffect } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { ParagraphStyles } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { Direction } from './nextQuantity';
import { SquareButton } from './SquareButton';
import { type StepperProps, takeStep, useOwnQuantity } from './useStepper';

const INITIAL_ICON_SIZE = 25;
const GAP = Spacing.S;
const ANIMATION_DURATION_MS = 300;

/** A lone plus that slides open into minus, quantity and plus. Don't put it into a recycled row: it keeps its quantity. */
export function NumberIncrementExpanding<Values extends FieldValues>({
  control,
  name,
  rules,
  increment,
  startValue = 0,
  minValue = 0,
  maxValue,
  onIncrementCallback,
  color = Colors.white,
  textColor = Colors.white,
  'aria-label': label = 'quantity',
}: StepperProps<Values>) {
  const restingValue = Math.max(startValue, 0);
  const [quantity, setQuantity] = useOwnQuantity({ control, name, rules }, restingValue);
  const isOpen = quantity > 0;
  const styles = useOpening(isOpen);
  const error = useSharedValue(0);
  const textStyle = useAnimatedStyle(() => ({
    color: interpolateColor(error.get(), [0, 1], [textColor, Colors.danger]),
  }));

  const press = (direction: Direction) => () => {
    const bounds = { increment, minValue, maxValue, restingValue };
    if (takeStep(direction, { ...bounds, quantity, setQuantity, onIncrementCallback })) return;
    error.set(
      withSequence(
        withTiming(1, { duration: ANIMATION_DURATION_MS }),
        withTiming(0, { duration: ANIMATION_DURATION_MS }),
      ),
    );
  };
  const button = { size: INITIAL_ICON_SIZE, iconSize: 13, color, backgroundColor: Colors.systemGray9 };

  return (
    <Animated.View style={[fixed.row, styles.row]}>
      <Animated.View aria-hidden={!isOpen} style={[fixed.group, styles.group]}>
        <SquareButton as={Minus} aria-label={`Decrease ${label}`} disabled={!isOpen} onPress={press(-1)} {...button} />
        <Animated.View style={[fixed.box, styles.box]}>
          <Animated.Text aria-live="polite" numberOfLines={1} style={[ParagraphStyles.small, textStyle]}>
            {quantity}
          </Animated.Text>
        </Animated.View>
      </Animated.View>
      <SquareButton as={Plus} aria-label={`Increase ${label}`} onPress={press(1)} {...button} />
    </Animated.View>
  );
}

/** The minus and the quantity slide out from behind the plus. */
function useOpening(isOpen: boolean) {
  const offset = useSharedValue(0);
  const boxSide = useSharedValue(0);

  useEffect(() => {
    const easing = isOpen ? Easing.out(Easing.circle) : Easing.in(Easing.circle);
    offset.set(withTiming(isOpen ? -(INITIAL_ICON_SIZE + GAP) : 0, { duration: ANIMATION_DURATION_MS, easing }));
    boxSide.set(withTiming(isOpen ? INITIAL_ICON_SIZE : 0, { duration: ANIMATION_DURATION_MS }));
  }, [isOpen, offset, boxSide]);

  return {
    row: useAnimatedStyle(() => ({ width: 2 * INITIAL_ICON_SIZE + GAP - offset.get() })),
    group: useAnimatedStyle(() => ({
      opacity: offset.get() > -INITIAL_ICON_SIZE / 2 ? 0 : 1,
      transform: [{ translateX: offset.get() + INITIAL_ICON_SIZE - GAP - 1 }],
    })),
    box: useAnimatedStyle(() => ({ width: boxSide.get(), height: boxSide.get() })),
  };
}

const fixed = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', height: INITIAL_ICON_SIZE },
  group: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: GAP - 1,
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: Colors.systemGray9,
  },
});
