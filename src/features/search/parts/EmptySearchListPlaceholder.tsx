/*
 * Tells the user that a search found nothing and offers to clear it; it holds no state, so the
 * reset is left to the clearSearch it is given.
 */
import { Search } from 'lucide-react-native';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';

export const EmptySearchListPlaceholder = ({ clearSearch }: { clearSearch: () => void }) => (
  <ListEmptyPlaceholder
    visual={<Search size={40} color={Colors.grey} />}
    title="No results found"
    subtitle="Try searching for something else"
    ctaText="Clear search"
    ctaHandler={clearSearch}
  />
);
