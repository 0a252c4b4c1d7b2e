import { TriangleAlert } from 'lucide-react-native';
import { View } from 'react-native';
import { ListEmptyPlaceholder } from '@/ui/foundation/layout/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';

/** Nobody may take a failure for "no tickets". */
export const OrdersLoadError = ({ onRetry }: { onRetry: () => void }) => (
  <View style={{ flex: 1, justifyContent: 'center' }}>
    <ListEmptyPlaceholder
      visual={<TriangleAlert size={50} color={Colors.white} />}
      title="Couldn't load your tickets"
      ctaText="Try again"
      ctaHandler={onRetry}
    />
  </View>
);
