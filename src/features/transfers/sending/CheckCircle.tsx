import { Check } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/foundation/tokens/colors';

/** Shows whether the row that it stands in is chosen. The row takes the press. */
export const CheckCircle = ({ isChecked, markColor }: { isChecked: boolean; markColor: string }) => (
  <View style={[styles.circle, isChecked && styles.checked]}>
    {isChecked && <Check size={14} strokeWidth={3} color={markColor} />}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { backgroundColor: Colors.white },
});
