import type { HomeTabParams } from '@/shell/navigation/params/filters/homeTabParams';

export type Price = HomeTabParams['max'];

export function getPriceRangeText({ min, max }: { min?: Price; max?: Price }) {
  if (min === undefined && max === undefined) return 'Price';
  const lowest = min ? `$${min}` : 'Free';
  if (max === undefined) return `${lowest}+`;
  if (max === 'infinity') return min ? `${lowest}+` : 'Any Price';
  if (!min && max === 0) return 'Free';
  return min === undefined ? `Up to $${max}` : `${lowest} - $${max}`;
}
