import type { ScrollViewProps, ViewStyle } from 'react-native';

/** A browser ignores intervals: paging switches its snapping on, and each item says where it rests. */
export const snapToCentre = (_itemSize: number): Omit<ScrollViewProps, 'style'> => ({ pagingEnabled: true });

export const SNAPS_TO_CENTRE = { scrollSnapAlign: 'center' } as ViewStyle;
