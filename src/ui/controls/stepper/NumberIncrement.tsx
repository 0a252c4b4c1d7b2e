import type { FieldValues } from 'react-hook-form';
import { type AlwaysExpandedProps, NumberIncrementAlwaysExpanded } from './NumberIncrementAlwaysExpanded';
import { type ExpandingProps, NumberIncrementExpanding } from './NumberIncrementExpanding';
import { NumberIncrementPill, type PillProps } from './NumberIncrementPill';

type NumberIncrementProps<Values extends FieldValues> =
  | ({ variant: 'expanding' } & ExpandingProps<Values>)
  | ({ variant: 'alwaysExpanded' } & AlwaysExpandedProps<Values>)
  | ({ variant: 'pill' } & PillProps<Values>);

/** Changes a number of a form by buttons. */
export function NumberIncrement<Values extends FieldValues>(props: NumberIncrementProps<Values>) {
  validateProps(props);
  if (props.variant === 'expanding') return <NumberIncrementExpanding {...props} />;
  if (props.variant === 'alwaysExpanded') return <NumberIncrementAlwaysExpanded {...props} />;
  if (props.variant === 'pill') return <NumberIncrementPill {...props} />;
  return null;
}

// Defaults aren't checked: tickets that are sold by two or more start at 0, below their minimum.
function validateProps({
  startValue,
  minValue,
  maxValue,
}: Pick<PillProps<FieldValues>, 'startValue' | 'minValue' | 'maxValue'>) {
  if (startValue === undefined) return;
  if (minValue !== undefined && startValue < minValue) throw new Error('startValue cannot be less than minValue');
  if (maxValue !== undefined && startValue > maxValue) throw new Error('startValue cannot be greater than maxValue');
}
