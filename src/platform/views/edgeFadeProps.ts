import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type EdgeFadeProps = PropsWithChildren<{
  /** The direction in which the fades follow each other. */
  axis: 'vertical' | 'horizontal';
  /** Where the first fade starts and ends and the second one starts and ends, from 0 to 1 along the axis. */
  stops: readonly [number, number, number, number];
  style?: StyleProp<ViewStyle>;
}>;
