import { ActivityIndicator } from 'react-native';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const SectionSpinner = () => (
  <ActivityIndicator size="small" aria-label="Loading" color={Colors.white} style={{ margin: Spacing.XL }} />
);

/** What it says has been loaded, so it also holds without a network. */
export const EmptySection = ({ text }: { text: string }) => (
  <ListEmptyPlaceholder checkIfInternetConnected={false} subtitle={text} />
);
