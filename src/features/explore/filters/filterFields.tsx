/*
 * Supplies the pieces that the filter sheet is put together from: sections with a header, a row of
 * single-choice chips and the search radius slider. The chips and the slider keep no state; they
 * draw the value passed in and report a choice through a callback. A choice shows only once the
 * owner passes the new value back.
 */
import type { LucideIcon } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RangeSelector } from '@/ui/controls/range/RangeSelector';
import type { SelectorKey, SelectorOption } from '@/ui/controls/range/stops';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyChip } from '@/ui/foundation/press/LegacyChip';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';

export const FilterSection = ({ children }: PropsWithChildren) => <View style={styles.section}>{children}</View>;

export const FilterSectionHeader = ({ icon: Icon, title }: { icon: LucideIcon; title: string }) => (
  <View style={styles.header}>
    <Icon size={IconSizing.L} color={Colors.white} />
    <Paragraph role="heading" variants={['medium', 'bold']}>
      {title}
    </Paragraph>
  </View>
);

/**
 * The type parameter ties the options to `onChange`, so the caller gets its own union of values
 * back and not a bare string.
 */
export type ChipOption<Value extends string> = { value: Value; label: string };

interface ChipsProps<Value extends string> {
  /**
   * Values serve as React keys and have to differ from each other.
   */
  options: ChipOption<Value>[];
  selected?: Value;
  onChange: (value: Value) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * On unless turned off; a row inside a horizontal scroll view passes false to stay on one line.
   */
  wrap?: boolean;
}

export function ChipGroup<Value extends string>({
  options,
  selected,
  onChange,
  containerStyle,
  wrap = true,
}: ChipsProps<Value>) {
  return (
    <View style={[styles.chips, wrap && styles.wrapping, containerStyle]}>
      {options.map(({ value, label }) => (
        <LegacyChip
          key={value}
          title={label}
          active={value === selected}
          wrapperStyles={value === selected && styles.selected}
          onPress={() => {
            haptic('light');
            onChange(value);
          }}
        />
      ))}
    </View>
  );
}

/**
 * Each stop becomes the object that the selector takes, so 5 turns into `{ key: 5 }`. Without `as
 * const` the keys would widen to `string | number` and lose the literal 'infinity'.
 */
const SEARCH_RADIUS_OPTIONS: SelectorOption[] = ([0, 5, 10, 15, 20, 'infinity'] as const).map((key) => ({ key }));

interface RadiusProps {
  minRadius: SelectorKey;
  maxRadius: SelectorKey;
  onChangeMaxRadius: (key: SelectorKey) => void;
}

/** Only its upper marker changes the filter. */
export const SearchRadiusRange = ({ minRadius, maxRadius, onChangeMaxRadius }: RadiusProps) => (
  <RangeSelector
    label="radius"
    options={SEARCH_RADIUS_OPTIONS}
    min={minRadius}
    max={maxRadius}
    onChangeMax={onChangeMaxRadius}
  />
);

const styles = StyleSheet.create({
  section: {
    gap: Spacing.L,
    paddingBottom: Spacing.XL,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.greyHalfOpacity,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  chips: { flexDirection: 'row', gap: Spacing.S },
  wrapping: { flexWrap: 'wrap' },
  selected: { borderColor: Colors.white },
});
