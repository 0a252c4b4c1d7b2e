/*
 * Shows the pages of an infinite query as one list of event cards under the collapsing picture
 * header. The outer component turns the filters into a key. The inner one, remounted when that key
 * changes, joins the pages, passes its scrolling to the header and hands the query's states to the
 * list. It must lie inside the scroll context that the header reads.
 */
import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EventSummary } from '@/features/event-feeds/EventSummary';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { Center } from '@/ui/foundation/layout/stacks';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Text } from '@/ui/foundation/text/Text';
import { THEME } from '@/ui/foundation/tokens/theme';
import { type CardContext, DiscoverEventCard, EventCardSkeleton } from '../card/DiscoverEventCard';
import { useHomeTabFiltersContext } from '../filters/HomeTabFiltersContext';
import { ResetFiltersButton } from '../filters/ResetFiltersButton';
import { EXPANDED_HEADER_HEIGHT } from './DiscoverHeader';
import { useScrollUnderHeader } from './pictureHeader';

interface Props {
  feed: UseInfiniteQueryResult<InfiniteData<{ events: EventSummary[] }>, unknown>;
  trackingContext: CardContext;
  trackingLink?: string;
}

/** The events of a discover page. Other filters make another list, which starts at its top. */
export function EventList(props: Props) {
  const { from, to, min, max, coordinates } = useHomeTabFiltersContext();
  // The key is plain text, so equal filters in new Date or array objects keep the list. A
  // different key remounts it, which also runs the effect that sends the header back to offset 0.
  return <Events key={[from.getTime(), to.getTime(), min, max, coordinates].join()} {...props} />;
}

function Events({ feed, ...card }: Props) {
  const { data, isPending, refetch, fetchNextPage, hasNextPage, isFetchingNextPage } = feed;
  const scrolling = useScrollUnderHeader();
  const { bottom } = useSafeAreaInsets();

  // The top padding is 272 - 2 = 270, so the list's content starts 2 under the open header's lower
  // edge. While the first load is pending, a refresh resolves without asking for a second one.
  return (
    <VexoInfiniteList
      inPageUsingCustomHeader
      data={data?.pages.flatMap(({ events }) => events)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <DiscoverEventCard event={item} {...card} />}
      gap={24}
      contentContainerStyle={{ paddingTop: EXPANDED_HEADER_HEIGHT - 2, paddingBottom: bottom, paddingHorizontal: 12 }}
      {...scrolling}
      failure={failureOf(feed, { title: 'Failed to load events. Please try again.', subtitle: '' })}
      loading={isPending}
      SkeletonComponent={<EventCardSkeleton />}
      EmptyComponent={<DiscoverEmpty />}
      refresh={async () => isPending || refetch()}
      onEndReachedThreshold={0.25}
      {...{ fetchNextPage, hasNextPage, isFetchingNextPage }}
      FetchingNextPageComponent={
        <ActivityIndicator aria-label="Loading" size="small" color={THEME.dark.foreground} style={{ margin: 24 }} />
      }
    />
  );
}

/**
 * Only the advice changes with the filters; the reset button is rendered in both cases.
 */
function DiscoverEmpty() {
  const { hasCustomFilters } = useHomeTabFiltersContext();
  return (
    <Center className="grow gap-1 p-6">
      <Text variant="large">We came up empty...</Text>
      <Text className="text-center text-sm opacity-60">
        {hasCustomFilters ? "Relax your filters and let's find your next event." : "We couldn't find any events."}
      </Text>
      <ResetFiltersButton />
    </Center>
  );
}
