import Svg, { Path, type SvgProps, Text } from 'react-native-svg';
import { ParagraphFonts } from '@/ui/foundation/text/Paragraph';

export const AffirmLogo = ({ color, ...size }: SvgProps & { color: string }) => (
  <Svg viewBox="0 0 40 20" aria-hidden {...size}>
    <Path d="M15 7.5A9 9 0 0 1 31 7.5" fill="none" stroke={color} strokeWidth={1.8} strokeLinecap="round" />
    <Text x={20} y={17} textAnchor="middle" fontFamily={ParagraphFonts.bold} fontSize={12} fill={color}>
      affirm
    </Text>
  </Svg>
);
