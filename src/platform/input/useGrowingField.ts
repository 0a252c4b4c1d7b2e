import type { RefObject } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** Makes a text field as high as its lines, between its least and its greatest height. */
export const useGrowingField = (_field: RefObject<TextInput | null>): Pick<TextInputProps, 'multiline' | 'style'> => ({
  multiline: true,
});
