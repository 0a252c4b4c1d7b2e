import { type ComponentProps, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { HeaderSkeleton } from '@/ui/foundation/media/skeletons';
import { SwitchPrimitive } from '@/ui/foundation/overlays/primitives';
import { Paragraph, type ParagraphProps } from '@/ui/foundation/text/Paragraph';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';
import { ToolTip } from '../ToolTip';

interface Props {
  label: string;
  labelVariants?: ParagraphProps['variants'];
  /** The label's colour is the spinner's too. */
  labelStyle?: StyleProp<TextStyle>;
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
  /** Shows a spinner. The switch can still be used. */
  loading?: boolean;
  toolTipText?: string;
  toolTipColor?: string;
  /** Makes the tooltip a warning. */
  warning?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A setting that is on or off. */
export function LabeledSwitch({
  label,
  labelVariants = 'medium',
  labelStyle,
  value,
  onChange,
  disabled = false,
  loading = false,
  toolTipText,
  toolTipColor,
  warning = false,
  wrapperStyle,
}: Props) {
  const textStyle = StyleSheet.flatten([(disabled || loading) && styles.grey, labelStyle]);
  return (
    <View style={[styles.row, wrapperStyle]}>
      <View style={styles.label}>
        <Paragraph variants={labelVariants} style={[styles.text, textStyle]}>
          {label}
        </Paragraph>
        {toolTipText && !loading && (
          <ToolTip variant={warning ? 'warning' : 'info'} text={toolTipText} iconColor={toolTipColor} />
        )}
        {loading && <ActivityIndicator size={16} color={textStyle.color} />}
      </View>
      <Switch aria-label={label} aria-busy={loading} checked={value} onCheckedChange={onChange} disabled={disabled} />
    </View>
  );
}

interface SkeletonProps {
  label?: string;
  switchPosition?: boolean;
}

/** Labels are of any length, and so are the bars in their place. */
const randomWidth = () => 50 + Math.random() * 150;

LabeledSwitch.Skeleton = function LabeledSwitchSkeleton({ label, switchPosition = true }: SkeletonProps) {
  const [width] = useState(randomWidth);
  return (
    <View style={styles.row}>
      {label ? <Paragraph variants="medium">{label}</Paragraph> : <HeaderSkeleton variant="h3" width={width} />}
      <Switch aria-label={label ?? 'Loading'} checked={switchPosition} onCheckedChange={() => {}} disabled />
    </View>
  );
};

/** Shows `checked` and asks for the other state when it is pressed. */
export const Switch = ({ className, ...root }: ComponentProps<typeof SwitchPrimitive.Root>) => (
  <SwitchPrimitive.Root
    hitSlop={{ top: 10, bottom: 10 }}
    {...root}
    className={cn(
      'h-6 w-11 shrink-0 justify-center rounded-full border border-transparent shadow-black/5 shadow-sm',
      root.checked ? 'bg-primary' : 'bg-input dark:bg-input/80',
      root.disabled && 'opacity-50',
      className,
    )}
  >
    <Animated.View
      className={cn(
        'size-5 rounded-full bg-background',
        root.checked ? 'dark:bg-primary-foreground' : 'dark:bg-foreground',
      )}
      style={[slide, { transform: [{ translateX: root.checked ? 20 : 0 }] }]}
    />
  </SwitchPrimitive.Root>
);

const slide = { transitionProperty: 'transform', transitionDuration: 150 } as const;

const styles = StyleSheet.create({
  // A tooltip at the end of a long label takes touches over this gap.
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 15 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10, flexShrink: 1 },
  text: { flexShrink: 1, paddingVertical: 4 },
  grey: { color: Colors.grey },
});
