import { ActivityIndicator } from 'react-native';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const NextPageSpinner = () => (
  <ActivityIndicator color={Colors.white} aria-label="Loading" style={{ margin: Spacing.XL }} />
);
