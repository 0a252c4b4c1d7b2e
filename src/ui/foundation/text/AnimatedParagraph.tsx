import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { getParagraphStyles, type ParagraphProps } from './Paragraph';

type Props = ComponentProps<typeof Animated.Text> & Pick<ParagraphProps, 'variants'>;

/** A `Paragraph` that takes animated styles. */
export const AnimatedParagraph = ({ variants, style, ...text }: Props) => (
  <Animated.Text {...text} style={[getParagraphStyles(variants), style]} />
);
