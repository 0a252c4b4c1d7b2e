import type { ViewStyle } from 'react-native';

/** The style of each page of a list with `pagingEnabled`. Phones snap to pages by themselves. */
export const snappingPage: ViewStyle = {};
