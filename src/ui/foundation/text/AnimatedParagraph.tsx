import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { MAX_FONT_SCALE } from '../tokens/measures';
import { getParagraphStyles, type ParagraphProps } from './Paragraph';

type Props = ComponentProps<typeof Animated.Text> & Pick<ParagraphProps, 'variants'>;

/** A `Paragraph` that takes animated styles. */
export const AnimatedParagraph = ({ variants, style, ...text }: Props) => (
  <Animated.Text maxFontSizeMultiplier={MAX_FONT_SCALE} {...text} style={[getParagraphStyles(variants), style]} />
);
