import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import type { Direction } from './nextQuantity';
import { type StepperProps, takeStep, useOwnQuantity } from './useStepper';

export interface PillProps<Values extends FieldValues> extends StepperProps<Values> {
  label?: string;
}

/** A labelled quantity with a pill of two buttons, which flash when they are pressed. */
export function NumberIncrementPill<Values extends FieldValues>({
  control,
  name,
  rules,
  startValue = 0,
  onIncrementCallback,
  color = Colors.grey,
  textColor = Colors.white,
  label,
  'aria-label': counted = label?.replace(/:$/, '') ?? 'quantity',
  increment,
  minValue,
  maxValue,
}: PillProps<Values>) {
  const [quantity, setQuantity] = useOwnQuantity({ control, name, rules }, startValue);
  const step = (direction: Direction) => () =>
    takeStep(direction, { increment, minValue, maxValue, quantity, setQuantity, onIncrementCallback });
  const incrementDown = step(-1);
  const incrementUp = step(1);

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {label && (
          <Paragraph variants="medium" style={{ color: textColor }}>
            {label}
          </Paragraph>
        )}
        <Paragraph aria-live="polite" variants={['large', 'bold']} style={{ color: textColor }}>
          {quantity}
        </Paragraph>
      </View>
      <View style={styles.pill}>
        <HalfPill
          sign="–"
          aria-label={`Decrease ${counted}`}
          side={styles.left}
          color={color}
          onPress={incrementDown}
        />
        <HalfPill sign="+" aria-label={`Increase ${counted}`} side={styles.right} color={color} onPress={incrementUp} />
      </View>
    </View>
  );
}

interface HalfPillProps {
  sign: string;
  'aria-label': string;
  side: object;
  color: string;
  /** Tells whether the press was accepted. */
  onPress: () => boolean;
}

function HalfPill({ sign, side, color, onPress, ...pressable }: HalfPillProps) {
  const progress = useSharedValue(0);
  const flashColor = useSharedValue(color);
  const flash = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      progress.get(),
      [0, 0.5, 1],
      [Colors.opacityZero, flashColor.get(), Colors.opacityZero],
    ),
  }));

  const press = () => {
    const isAccepted = onPress();
    flashColor.set(isAccepted ? color : Colors.danger);
    progress.set(0);
    progress.set(withTiming(1, { duration: isAccepted ? 200 : 500 }));
  };

  return (
    <Pressable role="button" onPress={press} {...pressable}>
      <Animated.View style={[styles.half, side, flash]}>
        <Paragraph variants="xl">{sign}</Paragraph>
      </Animated.View>
    </Pressable>
  );
}

const OUTER_RADIUS = normalize(40);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.M,
    height: normalize(75),
  },
  texts: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  pill: { flexDirection: 'row', gap: 2 },
  half: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.M,
    borderWidth: 1,
    borderColor: Colors.borderDark,
    overflow: 'hidden',
  },
  left: { borderTopLeftRadius: OUTER_RADIUS, borderBottomLeftRadius: OUTER_RADIUS },
  right: { borderTopRightRadius: OUTER_RADIUS, borderBottomRightRadius: OUTER_RADIUS },
});
