import { type LucideIcon, Minus, Plus } from 'lucide-react-native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { Direction } from '@/ui/controls/stepper/nextQuantity';
import { ANIMATION_DURATION_MS, useErrorFlash } from '@/ui/controls/stepper/useErrorFlash';
import { takeStep } from '@/ui/controls/stepper/useStepper';
import { Icon } from '@/ui/foundation/icons/Icon';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { ParagraphStyles } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { MAX_FONT_SCALE } from '@/ui/foundation/tokens/measures';

const HEIGHT = 28;
const GAP = 2;
const SLIDE = HEIGHT + GAP;
/** The room around each button, so that a finger can hit it. */
const MARGIN = (44 - HEIGHT) / 2;

interface Props {
  value: number;
  onChange: (value: number) => void;
  increment?: number;
  minValue?: number;
  maxValue?: number;
  /** What is counted. */
  'aria-label': string;
}

/** A lone plus that slides open into minus, value and plus. The last step is cut to the bound. */
export function NewNumberIncrementExpanding({ value, onChange, minValue = 0, 'aria-label': label, ...bounds }: Props) {
  const isOpen = value > minValue;
  const { viewStyle, slideOverStyle, boxStyle } = useGetAnimatedStyles(isOpen);
  const { errorStyle, flash } = useErrorFlash(Colors.white);
  const press = (direction: Direction) => () => {
    if (!takeStep(direction, { ...bounds, minValue, quantity: value, setQuantity: onChange })) flash();
  };

  return (
    <Animated.View style={[styles.row, viewStyle]}>
      <Animated.View aria-hidden={!isOpen} style={[styles.group, slideOverStyle]}>
        <StepButton as={Minus} aria-label={`Decrease ${label}`} disabled={!isOpen} onPress={press(-1)} />
        <Animated.View style={[styles.box, boxStyle]}>
          <Animated.Text
            aria-live="polite"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[ParagraphStyles.regular, ParagraphStyles.large, errorStyle]}
          >
            {value}
          </Animated.Text>
        </Animated.View>
      </Animated.View>
      <StepButton as={Plus} aria-label={`Increase ${label}`} onPress={press(1)} />
    </Animated.View>
  );
}

type ButtonProps = { as: LucideIcon; 'aria-label': string; disabled?: boolean; onPress: () => void };

const StepButton = ({ as, ...press }: ButtonProps) => (
  <PressableScaled {...press} style={styles.target}>
    <View className="items-center justify-center rounded-md bg-primary" style={styles.square}>
      <Icon as={as} size={19} className="text-primary-foreground" />
    </View>
  </PressableScaled>
);

/** The control first shows at rest, open or closed. */
function useGetAnimatedStyles(isOpen: boolean) {
  const slideOverValue = useSharedValue(isOpen ? -SLIDE : 0);
  const boxSizeValue = useSharedValue(isOpen ? HEIGHT : 0);
  const opacityValue = useSharedValue(isOpen ? 1 : 0);

  useEffect(() => {
    const duration = ANIMATION_DURATION_MS;
    const easing = isOpen ? Easing.out(Easing.circle) : Easing.in(Easing.circle);
    slideOverValue.set(withTiming(isOpen ? -SLIDE : 0, { duration, easing }));
    boxSizeValue.set(withTiming(isOpen ? HEIGHT : 0, { duration }));
    opacityValue.set(withTiming(isOpen ? 1 : 0, { duration: isOpen ? 180 : 120 }));
  }, [isOpen, slideOverValue, boxSizeValue, opacityValue]);

  return {
    viewStyle: useAnimatedStyle(() => ({ width: HEIGHT - 2 * slideOverValue.get() })),
    slideOverStyle: useAnimatedStyle(() => ({
      opacity: opacityValue.get(),
      transform: [{ translateX: slideOverValue.get() + SLIDE }],
    })),
    boxStyle: useAnimatedStyle(() => ({ width: boxSizeValue.get(), height: boxSizeValue.get() })),
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', height: HEIGHT },
  group: { position: 'absolute', left: 0, height: HEIGHT, flexDirection: 'row', alignItems: 'center', gap: GAP },
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  target: { padding: MARGIN, margin: -MARGIN },
  square: { width: HEIGHT, height: HEIGHT },
});
