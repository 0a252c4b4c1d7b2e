import { Ticket } from 'lucide-react-native';
import { View } from 'react-native';
import { formatDate } from '@/domain';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { useGetUserWaitlistEntries } from '@/features/waitlist/useGetUserWaitlistEntries';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { ListEmptyPlaceholder } from '@/ui/foundation/layout/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OrdersLoadError } from '../lists/OrdersLoadError';
import type { OrdersTabProps } from '../page/OrdersTabs';
import { TimelineList } from '../timeline/TimelineList';
import { WaitlistCard } from './WaitlistCard';

/** By the phone's calendar. */
const getWaitlistEntryEventStartDate = ({ contextInfo }: WaitlistEntry) =>
  formatDate(new Date(contextInfo.eventStartTime), 'YYYY-MM-DD');
const getWaitlistEntryKey = ({ uniqueId }: WaitlistEntry) => `waitlist-entry-${uniqueId}`;

/** The queues that a person waits in, and the offers that have come. */
export function WaitlistedTickets({ viewWidth, topInset, onOpenWaitlistEntry, ...screen }: OrdersTabProps) {
  const { waitlistEntries, ...query } = useGetUserWaitlistEntries();
  const refetch = () =>
    Promise.allSettled([query.refetch(), screen.refetchIncomingTransfers(), screen.refetchHasWaitlistEntries?.()]);

  if (query.isError && !waitlistEntries) return <OrdersLoadError error={query.error} onRetry={refetch} />;
  return (
    <TimelineList
      items={waitlistEntries}
      getItemDate={getWaitlistEntryEventStartDate}
      getItemKey={getWaitlistEntryKey}
      renderItem={(entry) => <WaitlistCard waitlistEntry={entry} onPress={() => onOpenWaitlistEntry(entry)} />}
      refetch={refetch}
      screenWidth={viewWidth}
      topInset={topInset}
      isLoading={query.isLoading}
      isFetchingNextPage={query.isFetchingNextPage}
      hasNextPage={query.hasNextPage}
      fetchNextPage={query.fetchNextPage}
      EmptyComponent={<WaitlistEntriesListEmptyComponent />}
    />
  );
}

function WaitlistEntriesListEmptyComponent() {
  const { push } = useSafeRouter();
  const { mainRoute } = useMainRoute();
  return (
    <View style={{ height: 500, justifyContent: 'center' }}>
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
