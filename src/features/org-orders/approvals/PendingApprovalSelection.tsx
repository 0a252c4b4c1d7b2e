import { StyleSheet, View } from 'react-native';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const PENDING_APPROVAL_SELECTION_SIZE = 28;
export const PENDING_APPROVAL_GAP = Spacing.M;

type Props = { label: string; isSelected: boolean; onPress: () => void };

/** The circle before a row, and the one above them all, with the gap to what follows. */
export const PendingApprovalSelection = ({ label, isSelected, onPress }: Props) => (
  <PressableScaled role="checkbox" aria-label={label} aria-checked={isSelected} onPress={onPress} style={styles.place}>
    <View style={[styles.circle, isSelected && styles.filled]} />
  </PressableScaled>
);

const styles = StyleSheet.create({
  place: { marginRight: PENDING_APPROVAL_GAP },
  circle: {
    width: PENDING_APPROVAL_SELECTION_SIZE,
    height: PENDING_APPROVAL_SELECTION_SIZE,
    borderRadius: PENDING_APPROVAL_SELECTION_SIZE / 2,
    borderWidth: 2,
    borderColor: Colors.white,
  },
  filled: { backgroundColor: Colors.white },
});
