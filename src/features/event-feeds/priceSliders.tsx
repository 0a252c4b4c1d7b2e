import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { MaxSelector } from '@/ui/controls/range/MaxSelector';
import { RangeSelector } from '@/ui/controls/range/RangeSelector';
import type { SelectorKey, SelectorOption } from '@/ui/controls/range/stops';
import { Text } from '@/ui/foundation/text/Text';
import { Spacing } from '@/ui/foundation/tokens/measures';

type OnChange = (key: SelectorKey) => void;

const PRICE_OPTIONS: SelectorOption[] = ([0, 20, 50, 100, 200, 'infinity'] as const).map((key) => ({ key }));

interface RangeProps {
  minPrice: SelectorKey;
  maxPrice: SelectorKey;
  onChangeMinPrice: OnChange;
  onChangeMaxPrice: OnChange;
}

export const PriceRange = ({ minPrice, maxPrice, onChangeMinPrice, onChangeMaxPrice }: RangeProps) => (
  <PriceScale end="∞">
    <RangeSelector
      label="price"
      options={PRICE_OPTIONS}
      min={minPrice}
      max={maxPrice}
      onChangeMin={onChangeMinPrice}
      onChangeMax={onChangeMaxPrice}
    />
  </PriceScale>
);

interface MaxProps {
  maxPrice: SelectorKey;
  onChangeMaxPrice: OnChange;
  /** Called at every stop that the marker passes. */
  onDragChangeMaxPrice?: OnChange;
}

export const PriceMax = ({ maxPrice, onChangeMaxPrice, onDragChangeMaxPrice }: MaxProps) => (
  <PriceScale end="$$$">
    <MaxSelector
      label="price"
      options={PRICE_OPTIONS}
      max={maxPrice}
      onChangeMax={onChangeMaxPrice}
      onDragChangeMax={onDragChangeMaxPrice}
    />
  </PriceScale>
);

/** Names the two ends of a price slider. */
const PriceScale = ({ end, children }: PropsWithChildren<{ end: string }>) => (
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
