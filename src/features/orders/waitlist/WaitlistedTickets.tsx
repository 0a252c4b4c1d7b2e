import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { OldWaitlistCard } from '@/features/waitlist/OldWaitlistCard';
import { useGetUserWaitlistEntries } from '@/features/waitlist/useGetUserWaitlistEntries';
import { LoadFailure } from '@/ui/foundation/layout/LoadFailure';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ShowMore } from '../lists/old/ShowMore';
import type { OrdersTabProps } from '../page/OrdersTabProps';
import { TimelineList, type TimelinePages } from '../timeline/TimelineList';
import { useHasNewOrderLook } from '../useHasNewOrderLook';
import { WaitlistCard } from './WaitlistCard';
import { WaitlistEntriesListEmptyComponent } from './WaitlistEntriesListEmptyComponent';

const getWaitlistEntryEventStartDate = ({ contextInfo }: WaitlistEntry) =>
  formatDate(dateInZone(contextInfo.eventStartTime, contextInfo.eventTimezone), 'YYYY-MM-DD');
const getWaitlistEntryKey = ({ uniqueId }: WaitlistEntry) => `waitlist-entry-${uniqueId}`;

/** The queues that a person waits in, and the offers that have come. */
export function WaitlistedTickets({ viewWidth, topInset, onOpenWaitlistEntry, ...screen }: OrdersTabProps) {
  const { waitlistEntries, ...query } = useGetUserWaitlistEntries();
  const List = useHasNewOrderLook() ? TimelineWaitlistEntriesList : OldWaitlistEntriesList;
  const refetch = () =>
    Promise.allSettled([query.refetch(), screen.refetchIncomingTransfers(), screen.refetchHasWaitlistEntries?.()]);

  if (query.isError && !waitlistEntries) return <LoadFailure error={query.error} onRetry={refetch} />;
  return (
    <List
      waitlistEntries={waitlistEntries}
      onOpenWaitlistEntry={onOpenWaitlistEntry}
      screenWidth={viewWidth}
      topInset={topInset}
      refetch={refetch}
      isLoading={query.isLoading}
      isFetchingNextPage={query.isFetchingNextPage}
      hasNextPage={query.hasNextPage}
      fetchNextPage={query.fetchNextPage}
    />
  );
}

interface ListProps extends TimelinePages {
  waitlistEntries?: WaitlistEntry[];
  onOpenWaitlistEntry: (entry: WaitlistEntry) => void;
  screenWidth: number;
  topInset: number;
}

const TimelineWaitlistEntriesList = ({ waitlistEntries, onOpenWaitlistEntry, ...list }: ListProps) => (
  <TimelineList
    {...list}
    items={waitlistEntries}
    getItemDate={getWaitlistEntryEventStartDate}
    getItemKey={getWaitlistEntryKey}
    renderItem={(entry) => <WaitlistCard waitlistEntry={entry} onPress={() => onOpenWaitlistEntry(entry)} />}
    EmptyComponent={<WaitlistEntriesListEmptyComponent />}
  />
);

const OldWaitlistEntriesList = ({
  waitlistEntries,
  onOpenWaitlistEntry,
  screenWidth,
  topInset,
  refetch,
  isLoading,
  ...pages
}: ListProps) => (
  <VexoList
    scrollToTopOnTabPress
    data={waitlistEntries}
    keyExtractor={getWaitlistEntryKey}
    renderItem={({ item: entry }) => (
      <OldWaitlistCard
        waitlistEntry={entry}
        height={screenWidth / 2.5}
        cutoutColor={Colors.black}
        allowShowOfferState
        onPress={() => onOpenWaitlistEntry(entry)}
      />
    )}
    gap={Spacing.L}
    loading={isLoading}
    refresh={refetch}
    EmptyComponent={<WaitlistEntriesListEmptyComponent />}
    ListFooterComponent={<ShowMore {...pages} endText="No more waitlisted tickets to show" />}
    contentContainerStyle={{ paddingTop: topInset }}
  />
);
