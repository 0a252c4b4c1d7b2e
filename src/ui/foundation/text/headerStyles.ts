import { StyleSheet, type TextStyle } from 'react-native';
import { toRGBA } from '../tokens/colorMath';
import { Colors } from '../tokens/colors';
import { normalize, Spacing } from '../tokens/measures';

export const HeaderFonts = {
  book: 'NHGDisplay-Light',
  italic: 'NHGText-Italic',
  regular: 'NHGText-Medium',
};

export const HeaderStyles = StyleSheet.create({
  // Large type is set closer.
  h1: { fontSize: normalize(48), letterSpacing: -1.2 },
  h2: { fontSize: normalize(36), letterSpacing: -0.8 },
  h3: { fontSize: normalize(24), letterSpacing: -0.3 },
  h4: { fontSize: normalize(20) },
  h5: { fontSize: normalize(16) },
  h6: { fontSize: normalize(14) },
  book: { fontFamily: HeaderFonts.book },
  italic: { fontFamily: HeaderFonts.italic },
  primary: { color: Colors.primary },
  secondary: { color: Colors.secondary },
  black: { color: Colors.black },
  grey: { color: Colors.grey },
  center: { textAlign: 'center' },
  margin: { margin: Spacing.M },
  capitalize: { textTransform: 'capitalize' },
  uppercase: { textTransform: 'uppercase' },
  spaced: { letterSpacing: normalize(3) },
  shadow: {
    textShadowColor: toRGBA(Colors.black, 0.25),
    textShadowOffset: { width: 0, height: 5 },
    textShadowRadius: 5,
  },
});

export type HeaderVariant = keyof typeof HeaderStyles;

export const DefaultHeaderStyles: TextStyle = { color: Colors.white, fontFamily: HeaderFonts.regular };
