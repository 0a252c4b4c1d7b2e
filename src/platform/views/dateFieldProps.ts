import type { TextStyle, ViewStyle } from 'react-native';

export interface DateFieldProps {
  value: Date;
  minimumDate?: Date;
  onChange: (date: Date) => void;
  /** The value in words, where the phone doesn't write it itself. */
  text: string;
  label: string;
  style?: ViewStyle;
  textStyle?: TextStyle;
  maxFontSizeMultiplier?: number;
}
