import { useEffect, useEffectEvent, useState } from 'react';
import { type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { mayPressAgain } from '@/ui/foundation/press/countsAsPress';
import { haptic } from '@/ui/foundation/press/haptics';
import { type Direction, nextQuantity, type QuantityBounds } from './nextQuantity';

export interface StepperProps<Values extends FieldValues>
  extends Pick<UseControllerProps<Values>, 'control' | 'name' | 'rules'>,
    Omit<QuantityBounds, 'restingValue'> {
  startValue?: number;
  /** Runs after every accepted press on plus. */
  onIncrementCallback?: () => void;
  /** The icons' colour; for the pill, that of the flash under the finger. */
  color?: string;
  textColor?: string;
  /** What is counted, for screen readers. */
  'aria-label'?: string;
}

interface StepOptions extends QuantityBounds {
  quantity: number;
  setQuantity: (quantity: number) => void;
  onIncrementCallback?: () => void;
}

/** Takes a press on plus or minus. False says that it was refused. */
export function takeStep(
  direction: Direction,
  { quantity, setQuantity, onIncrementCallback, ...bounds }: StepOptions,
): boolean {
  mayPressAgain();
  const next = nextQuantity(quantity, direction, bounds);
  haptic(next === null ? 'error' : 'light');
  if (next === null) return false;
  setQuantity(next);
  if (direction === 1) onIncrementCallback?.();
  return true;
}

/** A quantity that begins anew with each stepper. The form hears of it and can't change it. */
export function useOwnQuantity<Values extends FieldValues>(
  { control, name, rules }: Pick<StepperProps<Values>, 'control' | 'name' | 'rules'>,
  startValue: number,
) {
  const { field } = useController({ control, name, rules });
  const [quantity, setQuantity] = useState(startValue);
  const writeToForm = useEffectEvent(() => void field.onChange(quantity));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the form hears of every new quantity
  useEffect(() => writeToForm(), [quantity]);
  return [quantity, setQuantity, field.disabled] as const;
}
