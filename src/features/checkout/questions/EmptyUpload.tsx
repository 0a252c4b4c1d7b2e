import { CloudUpload } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';

export const EmptyUpload = () => (
  <View style={styles.frame}>
    <CloudUpload size={Sizing.XXL} color={Colors.grey} />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    padding: Spacing.L,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderColor: Colors.grey,
    borderRadius: Sizing.S,
  },
});
