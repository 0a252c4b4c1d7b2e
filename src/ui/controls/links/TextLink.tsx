import { Text, type TextProps } from 'react-native';
import { Paragraph, type ParagraphProps } from '@/ui/foundation/text/Paragraph';
import { type LinkProps, useLink } from './useLink';

/** An underlined text that opens an address. */
export const TextLink = ({ href, onNavigate, style, ...paragraph }: LinkProps & ParagraphProps) => (
  <Paragraph {...paragraph} style={[{ textDecorationLine: 'underline' }, style]} {...useLink({ href, onNavigate })} />
);

/** A link inside a sentence. Its look is the caller's. */
export const TextLinkAsText = ({ href, onNavigate, ...text }: LinkProps & TextProps & { className?: string }) => (
  <Text {...text} {...useLink({ href, onNavigate })} />
);
