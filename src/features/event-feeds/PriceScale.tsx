import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectorOption } from '@/ui/controls/range/stops';
import { Text } from '@/ui/foundation/text/Text';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const PRICE_OPTIONS: SelectorOption[] = ([0, 20, 50, 100, 200, 'infinity'] as const).map((key) => ({ key }));

/** Names the two ends of a price slider. */
export const PriceScale = ({ end, children }: PropsWithChildren<{ end: string }>) => (
  <View style={styles.row}>
    <Text className="text-md">Free</Text>
    <View style={styles.slider}>{children}</View>
    <Text className="text-md">{end}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  slider: { flex: 1 },
});
