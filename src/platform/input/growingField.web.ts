import type { TextInputProps } from 'react-native';

/** A browser's field has two lines unless it is told otherwise, and never grows. */
export const growingField = { multiline: true, rows: 1, style: { fieldSizing: 'content' } } as Pick<
  TextInputProps,
  'multiline' | 'style'
>;
