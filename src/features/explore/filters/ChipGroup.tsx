/*
 * Draws one chip per option and marks as active the one whose value equals `selected`; a press
 * gives a light haptic and hands the value to the parent, which has to pass it back as `selected`
 * before the chip lights up.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyChip } from '@/ui/foundation/press/LegacyChip';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export type ChipOption<Value extends string> = { value: Value; label: string };

interface Props<Value extends string> {
  /**
   * Each value doubles as the React key, so no two options may share one.
   */
  options: ChipOption<Value>[];
  /**
   * Left out, it matches no option and every chip stays inactive.
   */
  selected?: Value;
  onChange: (value: Value) => void;
  containerStyle?: StyleProp<ViewStyle>;
  wrap?: boolean;
}

export function ChipGroup<Value extends string>({
  options,
  selected,
  onChange,
  containerStyle,
  wrap = true,
}: Props<Value>) {
  return (
    <View style={[styles.row, wrap && styles.wrapping, containerStyle]}>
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.S },
  wrapping: { flexWrap: 'wrap' },
  selected: { borderColor: Colors.white },
});
