/*
 * Shows the waitlist entries of the signed-in person, in the new timeline or in the old list of
 * cards. The query is made once, above both looks, and `pagesOf` turns it and the tab's props into
 * the paging props that either list takes. Both lists share the same key for an entry and the same
 * empty message, and hand a press on a card back to the tab. They differ in their cards, in the
 * grouping by day and in how further pages are asked for.
 */
import { Ticket } from 'lucide-react-native';
import { View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { OldWaitlistCard } from '@/features/waitlist/OldWaitlistCard';
import { useGetUserWaitlistEntries } from '@/features/waitlist/waitlistEntries';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ShowMore } from '../flyer-lists/ShowMore';
import { type ListPages, type OrdersTabProps, pagesOf } from '../lists/listPropsOf';
import { useHasNewOrderLook } from '../page/useHasNewOrderLook';
import { TimelineList } from '../timeline/TimelineList';
import { WaitlistCard } from './WaitlistCard';

/** The queues that a person waits in, and the offers that have come. */
export function WaitlistedTickets(tab: OrdersTabProps) {
  // The entries are taken out, so that `query` holds just the state of the request, which
  // `pagesOf` needs.
  const { waitlistEntries, ...query } = useGetUserWaitlistEntries();
  // Both candidates are defined at module level, so the choice is the same component from one draw
  // to the next, and the list keeps its state.
  const List = useHasNewOrderLook() ? TimelineWaitlistEntriesList : OldWaitlistEntriesList;
  const pages = pagesOf(query, tab);

  // A failure takes over the page only when there is nothing to show. If a later refresh fails,
  // the entries that came before stay on screen.
  if (query.isError && !waitlistEntries) return <LoadFailure error={query.error} onRetry={pages.refetch} />;
  return (
    <List
      {...pages}
      waitlistEntries={waitlistEntries}
      onOpenWaitlistEntry={tab.onOpenWaitlistEntry}
      screenWidth={tab.viewWidth}
      topInset={tab.topInset}
    />
  );
}

interface ListProps extends ListPages {
  /**
   * Undefined until the first answer; an empty array means that the person waits for nothing.
   */
  waitlistEntries?: WaitlistEntry[];
  onOpenWaitlistEntry: (entry: WaitlistEntry) => void;
  screenWidth: number;
  topInset: number;
}

/**
 * The day is that of the event's own time zone, not the phone's. A start at 02:00 UTC on 6 March
 * 2025 is 21:00 on the 5th in New York, and belongs under "2025-03-05". Text in this form also
 * sorts in the order of the days.
 */
const getWaitlistEntryEventStartDate = ({ contextInfo }: WaitlistEntry) =>
  formatDate(dateInZone(contextInfo.eventStartTime, contextInfo.eventTimezone), 'YYYY-MM-DD');
const getWaitlistEntryKey = ({ uniqueId }: WaitlistEntry) => `waitlist-entry-${uniqueId}`;

/**
 * Whatever is not about single entries, such as paging and the top inset, passes straight through
 * `list`.
 */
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

/**
 * `refetch` and `isLoading` are taken out for the list itself, and what is left in `pages` goes to
 * the footer. The height of a card follows from the width: 390 gives 156.
 */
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

/**
 * Takes the full height from `useDimensions`, so that the message is centred although a list would
 * give its content no height of its own.
 */
function WaitlistEntriesListEmptyComponent() {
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
