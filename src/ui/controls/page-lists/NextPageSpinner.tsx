import { ActivityIndicator } from 'react-native';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const NextPageSpinner = () => (
  <ActivityIndicator aria-label="Loading more" color={Colors.white} style={{ margin: Spacing.XL }} />
);
