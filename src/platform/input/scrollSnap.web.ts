import type { ViewStyle } from 'react-native';

/** A browser snaps to what asks for it, and "always" keeps a long swipe from passing pages. */
export const snappingPage = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
