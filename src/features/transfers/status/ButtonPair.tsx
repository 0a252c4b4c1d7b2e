import { StyleSheet, View } from 'react-native';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Two equal halves, or one button across the row. */
export const ButtonPair = ({ left, right }: { left: LegacyButtonProps; right?: LegacyButtonProps }) => (
  <View style={styles.row}>
    <LegacyButton {...left} pressableStyle={styles.half} style={styles.button} />
    {right && <LegacyButton {...right} pressableStyle={styles.half} style={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  half: { flex: 1 },
  button: { paddingHorizontal: Spacing.XS },
});
