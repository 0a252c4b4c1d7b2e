import { StyleSheet, type TextInputProps, type TextStyle, type ViewStyle } from 'react-native';
import { HeaderStyles } from '../text/Header';
import { ParagraphFonts } from '../text/Paragraph';
import { Colors } from '../tokens/colors';
import { FieldColors } from '../tokens/fieldColors';
import { MAX_FONT_SCALE, normalize, Spacing } from '../tokens/measures';

export const DEFAULT_INPUT_PADDING_SIDES = normalize(8);

export const DefaultInputStyles = {
  color: Colors.white,
  fontWeight: '300',
  fontFamily: ParagraphFonts.regular,
  fontSize: normalize(16),
  paddingVertical: Spacing.S,
  paddingHorizontal: DEFAULT_INPUT_PADDING_SIDES,
  width: '100%',
} satisfies TextStyle;

export const InputStyles = StyleSheet.create({
  // Asked for a heavy weight of the light face, Android would take another family: so this names the heavy face.
  large: { color: Colors.white, fontFamily: ParagraphFonts.bold, ...HeaderStyles.h4 },
  multiLine: { ...DefaultInputStyles, minHeight: normalize(100) },
});

export type InputVariant = keyof typeof InputStyles;

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', width: '100%' };

export const DefaultInputWrapperStyles: ViewStyle = {
  ...row,
  borderRadius: normalize(33),
  borderWidth: normalize(1),
};

export const UnderlinedInputWrapperStyles: ViewStyle = { ...row, borderBottomWidth: normalize(1) };

export const InputWrapperStyles = StyleSheet.create({
  fill: { backgroundColor: FieldColors.fill },
  'small-corners': { borderRadius: 10 },
  underlined: {
    borderBottomColor: Colors.grey,
    borderBottomWidth: 1,
    borderTopWidth: 0,
    borderLeftWidth: 0,
    borderRightWidth: 0,
    borderRadius: 0,
  },
  'no-border': { borderWidth: 0 },
});

export type InputWrapperVariant = keyof typeof InputWrapperStyles;

export const DefaultTextInputProps: TextInputProps = {
  cursorColor: Colors.primary,
  maxFontSizeMultiplier: MAX_FONT_SCALE,
};

export const passwordProtectedInputProps: TextInputProps = {
  secureTextEntry: true,
  returnKeyType: 'done',
  autoCapitalize: 'none',
  autoComplete: 'off',
  autoCorrect: false,
  clearButtonMode: 'while-editing',
};
