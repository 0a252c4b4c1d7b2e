import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { toRGBA } from '../tokens/colorMath';
import { Colors } from '../tokens/colors';
import { Spacing } from '../tokens/measures';

type SeparatorLineProps = {
  direction?: 'horizontal' | 'vertical';
  length?: DimensionValue;
  thickness?: number;
  color?: string;
  /** Room on both sides across the line. */
  margin?: number;
  style?: StyleProp<ViewStyle>;
};

export function SeparatorLine({
  direction,
  length = '100%',
  thickness,
  color,
  margin = Spacing.S,
  style,
}: SeparatorLineProps) {
  return (
    <View
      style={[
        { backgroundColor: color },
        direction === 'horizontal' && { width: length, height: thickness, marginVertical: margin },
        direction === 'vertical' && { width: thickness, height: length, marginHorizontal: margin },
        style,
      ]}
    />
  );
}

const hairline = toRGBA(Colors.white, 0.1);

SeparatorLine.Default = function DefaultSeparatorLine() {
  return <SeparatorLine direction="horizontal" thickness={1} color={hairline} margin={0} />;
};
