import type { Ref } from 'react';
import { Text as NativeText, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { oncePerTap } from '../press/countsAsPress';
import { MAX_FONT_SCALE } from '../tokens/measures';
import { DefaultHeaderStyles, HeaderStyles, type HeaderVariant } from './headerStyles';

export { DefaultHeaderStyles, HeaderFonts, HeaderStyles, type HeaderVariant } from './headerStyles';

export const getHeaderStyles = (variants: readonly HeaderVariant[]): TextStyle =>
  StyleSheet.flatten([DefaultHeaderStyles, ...variants.map((name): TextStyle => HeaderStyles[name])]);

type HeaderProps = TextProps & { ref?: Ref<NativeText>; variants: readonly HeaderVariant[] };

/** Heading text of the style-object family. */
export const Header = ({ variants, style, onPress, ...props }: HeaderProps) => (
  <NativeText
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    {...props}
    onPress={oncePerTap(onPress)}
    style={[getHeaderStyles(variants), style]}
  />
);
