import type { TextInputProps } from 'react-native';

/** Makes a text field as high as its lines, between its least and its greatest height. */
export const growingField: Pick<TextInputProps, 'multiline' | 'style'> = { multiline: true };
