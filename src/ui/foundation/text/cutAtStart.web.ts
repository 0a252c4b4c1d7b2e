import type { TextProps } from 'react-native';

/** Browsers cut a line where it ends, so this one runs from right to left, around words that keep their direction. */
export const cutAtStart = (text: string): TextProps => ({
  children: `\u2066${text}\u2069`,
  numberOfLines: 1,
  style: { writingDirection: 'rtl', textAlign: 'left' },
});
