import { StyleSheet, type TextStyle } from 'react-native';
import { toRGBA } from '../tokens/colorMath';
import { Colors } from '../tokens/colors';
import { normalize, Spacing } from '../tokens/measures';

export const ParagraphFonts = {
  bold: 'NHGText-Bold',
  italic: 'NHGText-Italic',
  light: 'NHGDisplay-Light',
  regular: 'NHGText-Roman',
  semibold: 'NHGText-Medium',
};

export const ParagraphFontStyles = {
  bold: { fontFamily: ParagraphFonts.bold },
  italic: { fontFamily: ParagraphFonts.italic },
  light: { fontFamily: ParagraphFonts.light },
  regular: { fontFamily: ParagraphFonts.regular },
  semibold: { fontFamily: ParagraphFonts.semibold },
};

export const ParagraphSize = {
  xxl: normalize(45),
  xl: normalize(28),
  large: normalize(18),
  medium: normalize(16),
  small: normalize(15),
  xs: normalize(12),
  label: normalize(16),
};

export const ParagraphStyles = StyleSheet.create({
  ...ParagraphFontStyles,
  primary: { color: Colors.primary },
  secondary: { color: Colors.secondary },
  error: { color: Colors.error },
  greyLight: { color: Colors.greyLight },
  grey: { color: Colors.grey },
  success: { color: Colors.success },
  tertiary: { color: Colors.tertiary },
  lightPurple: { color: Colors.lightPurple },
  pink: { color: Colors.pink },
  black: { color: Colors.black },
  red: { color: Colors.red },
  green: { color: Colors.green },
  whiteWithOpacity: { color: toRGBA(Colors.white, 0.6) },
  xxl: { fontSize: ParagraphSize.xxl, letterSpacing: -1.1 },
  xl: { fontSize: ParagraphSize.xl, letterSpacing: -0.5 },
  large: { fontSize: ParagraphSize.large },
  medium: { fontSize: ParagraphSize.medium },
  small: { fontSize: ParagraphSize.small },
  xs: { fontSize: ParagraphSize.xs },
  label: { fontSize: ParagraphSize.label },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
  margin: { margin: Spacing.M },
  spaced: { letterSpacing: Spacing.XS },
  underline: { textDecorationLine: 'underline' },
  strikethrough: { textDecorationLine: 'line-through' },
  uppercase: { textTransform: 'uppercase' },
  lowercase: { textTransform: 'lowercase' },
  'tracking-tightest': { letterSpacing: -0.6 },
  'tracking-tight': { letterSpacing: -0.3 },
  'tracking-normal': { letterSpacing: 0 },
  'tracking-wide': { letterSpacing: 0.3 },
  'tracking-widest': { letterSpacing: 0.6 },
});

export type ParagraphVariant = keyof typeof ParagraphStyles;

export const DefaultParagraphStyles: TextStyle = {
  fontWeight: '300',
  color: Colors.white,
  fontFamily: ParagraphFonts.regular,
};
