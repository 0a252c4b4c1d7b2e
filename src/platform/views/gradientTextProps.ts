import type { TextProps } from 'react-native';

export type GradientTextProps = TextProps & {
  /** From the top left to the bottom right. */
  colors: readonly [string, string];
};
