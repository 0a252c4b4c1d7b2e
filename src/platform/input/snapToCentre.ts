import type { ScrollViewProps, ViewStyle } from 'react-native';

export type Snapping = Pick<
  ScrollViewProps,
  'snapToInterval' | 'snapToAlignment' | 'decelerationRate' | 'pagingEnabled'
>;

/** For a list whose items of this size come to rest in its middle, one at a time. */
export const snapToCentre = (itemSize: number): Snapping => ({
  snapToInterval: itemSize,
  snapToAlignment: 'center',
  decelerationRate: 'fast',
});

/** The style of each item of a list that uses `snapToCentre`. */
export const SNAPS_TO_CENTRE: ViewStyle = {};
