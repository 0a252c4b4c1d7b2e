import { Text, type TextStyle } from 'react-native';
import type { GradientTextProps } from './gradientTextProps';

/** In a browser the masked view of phones draws only its mask, so the browser clips by itself. */
export function GradientText({ colors, style, ...text }: GradientTextProps) {
  const backgroundImage = `linear-gradient(to bottom right, ${colors.join(', ')})`;
  return (
    <Text {...text} style={[style, { color: 'transparent', backgroundImage, backgroundClip: 'text' } as TextStyle]} />
  );
}
