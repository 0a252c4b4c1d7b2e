import { Minus, Plus } from 'lucide-react-native';
import { useEffect, useEffectEvent } from 'react';
import { type FieldValues, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { type Direction, nextQuantity } from './nextQuantity';
import { SquareButton } from './SquareButton';
import { type StepperProps, takeStep } from './useStepper';

export interface AlwaysExpandedProps<Values extends FieldValues> extends StepperProps<Values> {
  backgroundColor?: string;
  disabledBackgroundColor?: string;
  size?: 'regular' | 'large';
}

/** Minus, quantity and plus, always visible. It shows what the form holds. */
export function NumberIncrementAlwaysExpanded<Values extends FieldValues>({
  control,
  name,
  rules,
  increment,
  startValue = 0,
  minValue = 0,
  maxValue = Number.POSITIVE_INFINITY,
  onIncrementCallback,
  color = Colors.white,
  textColor = Colors.white,
  backgroundColor = Colors.systemGray9,
  disabledBackgroundColor = '#888888',
  size = 'regular',
  'aria-label': label = 'quantity',
}: AlwaysExpandedProps<Values>) {
  const { field } = useController({ control, name, rules });
  const held: number | null | undefined = field.value;
  const quantity = Math.max(minValue, Math.min(maxValue, held ?? startValue));
  const isOutside = held != null && held !== quantity;
  const bringBack = useEffectEvent(() => void field.onChange(quantity));

  useEffect(() => {
    if (isOutside) bringBack();
  }, [isOutside]);

  const bounds = { increment, minValue, maxValue };
  const side = size === 'large' ? 30 : 25;

  const button = (direction: Direction) => {
    const disabled = nextQuantity(quantity, direction, bounds) === null;
    return {
      disabled,
      size: side,
      iconSize: 15,
      color,
      backgroundColor: disabled ? disabledBackgroundColor : backgroundColor,
      onPress: () => takeStep(direction, { ...bounds, quantity, setQuantity: field.onChange, onIncrementCallback }),
    };
  };

  return (
    <View style={[styles.row, { height: side }]}>
      <SquareButton as={Minus} aria-label={`Decrease ${label}`} {...button(-1)} />
      <Paragraph
        aria-live="polite"
        variants={size === 'large' ? ['medium', 'center'] : ['small', 'center']}
        style={[styles.value, { color: textColor }]}
      >
        {quantity}
      </Paragraph>
      <SquareButton as={Plus} aria-label={`Increase ${label}`} {...button(1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
  value: { minWidth: 25 },
});
