import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { SwitchPrimitive } from '@/ui/foundation/overlays/primitives';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

const OUTLINE = 1.5;

interface Props {
  'aria-label': string;
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
  /** The track's height. */
  size?: number;
  backgroundActiveColor?: string;
  backgroundInactiveColor?: string;
  circleActiveColor?: string;
  circleInActiveColor?: string;
  borderColor?: string;
  renderInsideCircle?: () => ReactNode;
}

/** The large, outlined switch of the style-object family. */
export function VexoSwitch({
  'aria-label': label,
  value,
  onChange,
  disabled = false,
  size = 37,
  backgroundActiveColor = Colors.primary,
  backgroundInactiveColor = Colors.backgroundDark,
  // The switched-on track is white, on which only a black circle shows.
  circleActiveColor = Colors.black,
  circleInActiveColor = Colors.primary,
  borderColor = Colors.primary,
  renderInsideCircle,
}: Props) {
  const knob = size / 1.5;
  const track = {
    width: 2 * size,
    height: size,
    paddingLeft: (size - knob) / 2 - OUTLINE,
    borderRadius: size / 2,
    borderColor,
    backgroundColor: value ? backgroundActiveColor : backgroundInactiveColor,
  };
  const circle = {
    width: knob,
    height: knob,
    borderRadius: knob / 2,
    backgroundColor: value ? circleActiveColor : circleInActiveColor,
    transform: [{ translateX: value ? size : 0 }],
  };
  return (
    <SwitchPrimitive.Root aria-label={label} hitSlop={6} checked={value} onCheckedChange={onChange} disabled={disabled}>
      <View style={[styles.track, track]}>
        <Animated.View style={[styles.circle, slide, circle]}>{renderInsideCircle?.()}</Animated.View>
      </View>
    </SwitchPrimitive.Root>
  );
}

interface LabeledProps extends Omit<Props, 'aria-label'> {
  label: string;
  labelColor?: string;
  subtitle?: string;
  /** The style of the texts' column. */
  style?: StyleProp<ViewStyle>;
}

VexoSwitch.Labeled = function LabeledVexoSwitch({
  label,
  labelColor = Colors.offWhite,
  subtitle,
  style,
  ...control
}: LabeledProps) {
  return (
    <View style={styles.row}>
      <VexoSwitch aria-label={label} {...control} />
      <View style={[styles.texts, style]}>
        <Paragraph variants="label" style={{ color: labelColor }}>
          {label}
        </Paragraph>
        {!!subtitle && <Paragraph variants="xs">{subtitle}</Paragraph>}
      </View>
    </View>
  );
};

const slide = { transitionProperty: 'transform', transitionDuration: 150 } as const;

const styles = StyleSheet.create({
  track: { justifyContent: 'center', borderWidth: OUTLINE },
  circle: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  texts: { flex: 1 },
});
