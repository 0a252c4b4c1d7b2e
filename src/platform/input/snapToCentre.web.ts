import type { ViewStyle } from 'react-native';
import type { Snapping } from './snapToCentre';

/** A browser ignores intervals: paging switches its snapping on, and each item says where it rests. */
export const snapToCentre = (_itemSize: number): Snapping => ({ pagingEnabled: true });

export const SNAPS_TO_CENTRE = { scrollSnapAlign: 'center' } as ViewStyle;
