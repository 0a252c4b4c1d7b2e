import { ArrowRight } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderSkeleton } from '@/ui/foundation/media/skeletons';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';

const arrow = <ArrowRight size={normalize(13)} color={Colors.grey} />;

/** A long value, such as a bio, may be cut off. A short one, such as a phone number, must be read whole. */
const isLong = (value = '') => value.length > 16;

interface Props {
  label: string;
  subtitle?: string;
  value?: string;
  onPress?: () => void;
  /** Replaces the arrow. */
  icon?: ReactNode;
}

/** A setting with its present value. A press leads to where it is changed. */
export const LabeledInputPreview = ({ label, subtitle, value, onPress, icon = arrow }: Props) => (
  <Pressable
    role={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={[styles.label, !!value && styles.besideValue]}>
      <Paragraph variants="medium">{label}</Paragraph>
      {!!subtitle && <Paragraph variants={['small', 'grey']}>{subtitle}</Paragraph>}
    </View>
    <View style={[styles.value, isLong(value) && styles.half]}>
      {!!value && (
        <Paragraph variants={['medium', 'grey', 'right']} numberOfLines={isLong(value) ? 1 : 2} style={styles.text}>
          {value}
        </Paragraph>
      )}
      {onPress && <View>{icon}</View>}
    </View>
  </Pressable>
);

LabeledInputPreview.Skeleton = function LabeledInputPreviewSkeleton({ label }: { label?: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.skeleton}>
        {label ? <Paragraph variants="medium">{label}</Paragraph> : <HeaderSkeleton variant="h3" width={200} />}
      </View>
      <View style={[styles.value, styles.whole]}>
        <HeaderSkeleton variant="h5" width={80} />
        {arrow}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.M,
    paddingVertical: normalize(10),
  },
  pressed: { opacity: 0.5 },
  label: { flexShrink: 1, gap: Spacing.XS },
  besideValue: { flexShrink: 0, maxWidth: '55%' },
  skeleton: { flexShrink: 1 },
  value: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacing.S,
    flexShrink: 1,
  },
  half: { maxWidth: '50%' },
  whole: { flexShrink: 0 },
  text: { flexShrink: 1 },
});
