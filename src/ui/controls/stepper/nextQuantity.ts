export type Direction = 1 | -1;

export interface QuantityBounds {
  increment?: number;
  minValue?: number;
  maxValue?: number;
  /** Where the quantity falls from the minimum: 0 for tickets that are sold by two or more. */
  restingValue?: number;
}

/** The quantity after a press on plus (1) or minus (-1), or null when the press is refused. */
export function nextQuantity(
  quantity: number,
  direction: Direction,
  {
    increment = 1,
    minValue = Number.NEGATIVE_INFINITY,
    maxValue = Number.POSITIVE_INFINITY,
    restingValue = minValue,
  }: QuantityBounds,
): number | null {
  if (direction === 1) {
    return quantity >= maxValue ? null : Math.min(Math.max(quantity + increment, minValue), maxValue);
  }
  if (quantity <= restingValue) return null;
  const less = quantity - increment;
  return less < minValue ? restingValue : Math.max(less, restingValue);
}
