import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { ParagraphFonts } from '@/ui/foundation/text/Paragraph';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { CHART_HEIGHT, FADE_HEIGHT, layOutCurve, type Series } from './curve';

const LABEL_SIZE = 10;

/** A curve that fades in from the left. */
export function LineGraph<Item>({ stroke = Colors.white, ...series }: Series<Item> & { stroke?: string }) {
  const { size, onLayout } = useComponentSize();
  // In a browser all charts share their ids, and one on a covered screen would hide its gradient from the others.
  const fade = `fadeGradient${useId()}`;
  const width = size?.width ?? 0;
  const { path, labels } = layOutCurve(series, width);

  return (
    <View onLayout={onLayout} aria-hidden style={{ height: CHART_HEIGHT }}>
      {width > 0 && (
        <Svg width={width} height={CHART_HEIGHT}>
          <Defs>
            <LinearGradient id={fade} x1={0} y1={0} x2={1} y2={0}>
              <Stop offset={0} stopColor={GlobalColors.background} stopOpacity={0.75} />
              <Stop offset={1} stopColor={GlobalColors.background} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={path} stroke={stroke} strokeWidth={2} fill="none" />
          <Rect width={width} height={FADE_HEIGHT} fill={`url(#${fade})`} />
          {labels.map(({ x, text }) => (
            <Text
              key={x}
              x={x}
              y={FADE_HEIGHT + Spacing.S}
              fontSize={LABEL_SIZE}
              fontFamily={ParagraphFonts.regular}
              fill={Colors.white}
              textAnchor="middle"
            >
              {text}
            </Text>
          ))}
        </Svg>
      )}
    </View>
  );
}
