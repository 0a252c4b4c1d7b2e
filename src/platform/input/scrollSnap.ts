import type { ViewStyle } from 'react-native';

/** For each page of a list with `pagingEnabled`. A phone snaps to them by itself. */
export const snappingPage: ViewStyle = {};
