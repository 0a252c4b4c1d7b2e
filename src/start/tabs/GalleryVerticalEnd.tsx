import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

type Props = Omit<SvgProps, 'style'> & {
  size?: number | string;
  style?: StyleProp<ViewStyle & { color?: ColorValue }>;
};

const asSize = (size: unknown) => {
  const number = Number.parseFloat(String(size));
  return Number.isFinite(number) ? number : 25;
};

/** A stack of cards seen from the front. */
export function GalleryVerticalEnd({ size = 25, color, strokeWidth = 1.5, style, ...props }: Props) {
  const { color: styleColor, width, height, ...rest } = StyleSheet.flatten(style) ?? {};
  return (
    <Svg
      viewBox="0 0 24 24"
      fill="none"
      stroke={color ?? styleColor ?? '#000'}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      width={asSize(width ?? size)}
      height={asSize(height ?? size)}
      style={rest}
      {...props}
    >
      <Path d="M7.87 2h8.26M6.22 5h11.56" />
      <Rect x={4.57} y={7.96} width={14.87} height={14.04} rx={1.65} />
    </Svg>
  );
}
