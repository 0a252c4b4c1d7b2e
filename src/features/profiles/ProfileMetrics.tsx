import { StyleSheet, View } from 'react-native';
import { HeaderSkeleton } from '@/ui/foundation/media/skeletons';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export type ProfileMetric = { label: string; metric: string | number; onPress?: () => void };

export const ProfileMetrics = ({ metrics, isLoading }: { metrics: ProfileMetric[]; isLoading?: boolean }) => (
  <View style={styles.row}>
    {metrics.map((metric) =>
      isLoading ? <MetricSkeleton key={metric.label} /> : <Metric key={metric.label} {...metric} />,
    )}
  </View>
);

const Metric = ({ label, metric, onPress }: ProfileMetric) => (
  <Pressable
    role={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.column, pressed && styles.pressed]}
  >
    <Paragraph variants={['xs', 'bold']} style={styles.label}>
      {label}
    </Paragraph>
    <Paragraph variants={['xs', 'whiteWithOpacity']}>{metric}</Paragraph>
  </Pressable>
);

const MetricSkeleton = () => (
  <View style={styles.column}>
    <HeaderSkeleton variant="h6" width={40} />
    <HeaderSkeleton variant="h4" width={40} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // The touch area reaches above and below the two lines and takes no room.
  column: { gap: Spacing.XXS, paddingVertical: Spacing.S, marginVertical: -Spacing.S },
  pressed: { opacity: 0.7 },
  label: { textTransform: 'capitalize' },
});
