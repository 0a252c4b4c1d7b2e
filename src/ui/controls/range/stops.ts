import { normalize } from '@/ui/foundation/tokens/measures';

/** "infinity" is the open upper end. */
export type SelectorKey = number | 'infinity';
export type SelectorOption = { key: SelectorKey };

/** The track's width until it has been laid out. */
const STARTING_WIDTH = normalize(300);

/** Where each stop lies, from the track's left end. */
export const useSelectorSnapPoints = ({ numOptions, width = STARTING_WIDTH }: { numOptions: number; width?: number }) =>
  Array.from({ length: numOptions }, (_, index) => (index * width) / (numOptions - 1));

/** The same stops from the right end, where an upper marker is anchored. */
export const fromRightEnd = (snapPoints: number[]) => snapPoints.map((point) => 0 - point).reverse();

export const indexOfStop = (options: SelectorOption[], key: SelectorKey) =>
  options.findIndex((option) => option.key === key);

export function nearestStop(offset: number, snapPoints: number[]) {
  'worklet';
  return snapPoints.reduce((best, point) => (Math.abs(point - offset) < Math.abs(best - offset) ? point : best));
}

/** The index of the first stop that a move has reached or passed, or -1. */
export function crossedStop(from: number, to: number, snapPoints: number[]) {
  'worklet';
  return snapPoints.findIndex((point) => (from < point && point <= to) || (from > point && point >= to));
}
