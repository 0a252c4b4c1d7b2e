import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountingNumber } from '@/ui/foundation/text/CountingNumber';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { ShrinkToFit } from '@/ui/foundation/text/ShrinkToFit';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Stands for a figure that is not known: a 0 would be a statement. */
export const NO_FIGURE = 'N/A';

/** Headline figures side by side, each as wide as the others. */
export const MetricsTable = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>{Children.map(children, (child) => child && <View style={styles.cell}>{child}</View>)}</View>
);

interface MetricProps {
  label: string;
  value?: number | string;
  formatter?: (value: number) => string;
  loading?: boolean;
  countUp?: boolean;
}

function Figure({ value, formatter = String, loading, countUp }: Omit<MetricProps, 'label'>) {
  if (loading) return '...';
  if (typeof value !== 'number') return value;
  const format = (number: number) => {
    try {
      return formatter(number);
    } catch {
      return NO_FIGURE;
    }
  };
  return countUp ? <CountingNumber from={0} to={value} format={format} /> : format(value);
}

const Metric = ({ label, ...figure }: MetricProps) => (
  <View accessible style={styles.metric}>
    <ShrinkToFit>
      <Paragraph variants={['xs', 'whiteWithOpacity']}>{label}</Paragraph>
    </ShrinkToFit>
    <ShrinkToFit>
      <Header variants={['h3']} style={styles.figure}>
        <Figure {...figure} />
      </Header>
    </ShrinkToFit>
  </View>
);

MetricsTable.Metric = Metric;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.XL },
  cell: { flex: 1, minWidth: 0 },
  metric: { gap: Spacing.XS },
  // Digits of one width stand still while they count.
  figure: { fontVariant: ['tabular-nums'] },
});
