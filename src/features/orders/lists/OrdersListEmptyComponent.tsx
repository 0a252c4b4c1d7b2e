import { Ticket } from 'lucide-react-native';
import { View } from 'react-native';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';

export function OrdersListEmptyComponent() {
  const { push } = useSafeRouter();
  const { mainRoute } = useMainRoute();
  return (
    <View style={{ height: 500, justifyContent: 'center' }}>
      <ListEmptyPlaceholder
        visual={<Ticket size={50} color={Colors.white} />}
        title="No tickets"
        subtitle="Your tickets will appear here once booked."
        ctaText="Browse events"
        ctaHandler={() => push(mainRoute)}
      />
    </View>
  );
}
