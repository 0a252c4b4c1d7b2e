import type { TextProps } from 'react-native';

/** One line of text that loses its start when it is too long. */
export const cutAtStart = (text: string): TextProps => ({ children: text, numberOfLines: 1, ellipsizeMode: 'head' });
