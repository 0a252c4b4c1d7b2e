import { ActivityIndicator } from 'react-native';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const SectionSpinner = () => (
  <ActivityIndicator size="small" aria-label="Loading" color={Colors.white} style={{ margin: Spacing.XL }} />
);

/** A list that is empty has been loaded, so its text also holds without a network. */
export const EmptySection = ({ text }: { text: string }) => (
  <ListEmptyPlaceholder checkIfInternetConnected={false} subtitle={text} />
);
