import type { Ref } from 'react';
import { Text as NativeText, type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { oncePerTap } from '../press/countsAsPress';
import { MAX_FONT_SCALE } from '../tokens/measures';
import { DefaultParagraphStyles, ParagraphStyles, type ParagraphVariant } from './paragraphStyles';

export {
  DefaultParagraphStyles,
  ParagraphFontStyles,
  ParagraphFonts,
  ParagraphSize,
  ParagraphStyles,
  type ParagraphVariant,
} from './paragraphStyles';

export function getParagraphStyles(
  variants: ParagraphVariant | readonly ParagraphVariant[] = [],
  style?: StyleProp<TextStyle>,
  excludeDefaultColor = false,
): TextStyle {
  const { color, ...colorless } = DefaultParagraphStyles;
  const base = excludeDefaultColor ? colorless : DefaultParagraphStyles;
  const names = typeof variants === 'string' ? [variants] : variants;
  return StyleSheet.flatten<TextStyle>([base, ...names.map((name): TextStyle => ParagraphStyles[name]), style]);
}

export type ParagraphProps = TextProps & {
  ref?: Ref<NativeText>;
  variants?: ParagraphVariant | readonly ParagraphVariant[];
  /** False keeps a lone last word off its own line. */
  allowOrphanWords?: boolean;
  /** Lets a colour given by `className` show. */
  excludeDefaultColor?: boolean;
};

/** Text of the style-object family. */
export function Paragraph({
  variants,
  style,
  allowOrphanWords = true,
  excludeDefaultColor,
  onPress,
  ...props
}: ParagraphProps) {
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      textBreakStrategy={allowOrphanWords ? 'highQuality' : 'balanced'}
      lineBreakStrategyIOS={allowOrphanWords ? 'none' : 'push-out'}
      {...props}
      onPress={oncePerTap(onPress)}
      style={getParagraphStyles(variants, style, excludeDefaultColor)}
    />
  );
}
