import { Minus, Plus } from 'lucide-react-native';
import { useEffect } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { ParagraphStyles } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { Direction } from './nextQuantity';
import { SquareButton } from './SquareButton';
import { ANIMATION_DURATION_MS, useErrorFlash } from './useErrorFlash';
import { type StepperProps, takeStep, useOwnQuantity } from './useStepper';

const INITIAL_ICON_SIZE = 25;
const GAP = Spacing.S;

export interface ExpandingProps<Values extends FieldValues> extends StepperProps<Values> {
  /** Told to whoever presses plus at the maximum. */
  whyNoMore?: string;
}

/** A lone plus that slides open into minus, quantity and plus. Don't put it into a recycled row: it keeps its quantity. */
export function NumberIncrementExpanding<Values extends FieldValues>({
  control,
  name,
  rules,
  increment,
  startValue = 0,
  minValue = 0,
  maxValue,
  whyNoMore,
  onIncrementCallback,
  color = Colors.white,
  textColor = Colors.white,
  'aria-label': label = 'quantity',
}: ExpandingProps<Values>) {
  const { showToast } = useToast();
  const restingValue = Math.max(startValue, 0);
  const [quantity, setQuantity, disabled] = useOwnQuantity({ control, name, rules }, restingValue);
  const isOpen = quantity > 0;
  const { viewStyle, slideOverStyle, boxStyle } = useGetAnimatedStyles(isOpen);
  const { errorStyle, flash } = useErrorFlash(textColor);

  const press = (direction: Direction) => () => {
    const bounds = { increment, minValue, maxValue, restingValue };
    if (takeStep(direction, { ...bounds, quantity, setQuantity, onIncrementCallback })) return;
    flash();
    if (direction === 1 && whyNoMore) showToast({ type: 'warning', title: whyNoMore });
  };
  const decrementHandler = press(-1);
  const incrementHandler = press(1);
  const button = { size: INITIAL_ICON_SIZE, iconSize: 13, color, backgroundColor: Colors.systemGray9 };

  return (
    <Animated.View style={[styles.row, viewStyle]}>
      <Animated.View aria-hidden={!isOpen} style={[styles.group, slideOverStyle]}>
        <SquareButton
          as={Minus}
          aria-label={`Decrease ${label}`}
          disabled={disabled || !isOpen}
          onPress={decrementHandler}
          {...button}
        />
        <Animated.View style={[styles.box, boxStyle]}>
          <Animated.Text
            aria-live="polite"
            allowFontScaling={false}
            numberOfLines={1}
            style={[ParagraphStyles.small, errorStyle]}
          >
            {quantity}
          </Animated.Text>
        </Animated.View>
      </Animated.View>
      <SquareButton
        as={Plus}
        aria-label={`Increase ${label}`}
        disabled={disabled}
        onPress={incrementHandler}
        {...button}
      />
    </Animated.View>
  );
}

/** The minus and the quantity slide out from behind the plus. */
function useGetAnimatedStyles(isOpen: boolean) {
  const offset = useSharedValue(0);
  const boxSide = useSharedValue(0);

  useEffect(() => {
    const easing = isOpen ? Easing.out(Easing.circle) : Easing.in(Easing.circle);
    offset.set(withTiming(isOpen ? -(INITIAL_ICON_SIZE + GAP) : 0, { duration: ANIMATION_DURATION_MS, easing }));
    boxSide.set(withTiming(isOpen ? INITIAL_ICON_SIZE : 0, { duration: ANIMATION_DURATION_MS }));
  }, [isOpen, offset, boxSide]);

  return {
    viewStyle: useAnimatedStyle(() => ({ width: 2 * INITIAL_ICON_SIZE + GAP - offset.get() })),
    slideOverStyle: useAnimatedStyle(() => ({
      opacity: offset.get() > -INITIAL_ICON_SIZE / 2 ? 0 : 1,
      transform: [{ translateX: offset.get() + INITIAL_ICON_SIZE - GAP - 1 }],
    })),
    boxStyle: useAnimatedStyle(() => ({ width: boxSide.get(), height: boxSide.get() })),
  };
}

const styles = StyleSheet.create({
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
    pointerEvents: 'none',
  },
});
