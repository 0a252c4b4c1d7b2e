/*
 * Fills the place of a waitlist that has no entries, with a button that leads to the main route.
 * The block is as high as `useDimensions` reports, so the message is centred in that height and
 * not just in the space that its own content takes up.
 */
import { Ticket } from 'lucide-react-native';
import { View } from 'react-native';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';

export function WaitlistEntriesListEmptyComponent() {
  const { push } = useSafeRouter();
  const { mainRoute } = useMainRoute();
  const { height } = useDimensions();
  return (
    <View style={{ height, justifyContent: 'center' }}>
      <ListEmptyPlaceholder
        visual={<Ticket size={40} color={Colors.white} />}
        title="Not Waitlisted"
        subtitle="You are not on the waitlist for any tickets"
        ctaText="Browse events"
        ctaHandler={() => push(mainRoute)}
      />
    </View>
  );
}
