import { useQuery } from '@tanstack/react-query';
import { type ExploreFilterParams, processExploreParams } from '@/features/event-feeds/processExploreParams';
import { useGetExploreEvents, useGetRecommendedExploreEvents } from '@/features/event-feeds/useGetExploreEvents';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';

interface Tab {
  isCurrentlyOnForYouTab: boolean;
  onlyLikedEvents: boolean;
  exploreHookParams: ExploreFilterParams;
  locationLoading: boolean;
}

export type ExploreListData = ReturnType<typeof useGetExploreListData>;

/** The cards of one tab, from the feed that it shows. */
export function useGetExploreListData({
  isCurrentlyOnForYouTab,
  onlyLikedEvents,
  exploreHookParams,
  locationLoading,
}: Tab) {
  const input = processExploreParams(exploreHookParams);
  const explore = useGetExploreEvents({ ...input, enabled: !isCurrentlyOnForYouTab });
  const recommended = useGetRecommendedExploreEvents({ ...input, enabled: isCurrentlyOnForYouTab });
  const liked = useGetLikedEvents({ enabled: onlyLikedEvents });

  const feed = isCurrentlyOnForYouTab ? recommended : explore;
  const source = onlyLikedEvents ? liked : feed;
  const feedEvents = feed.data?.pages.flatMap(({ events }) => events);
  const events = onlyLikedEvents ? liked.data?.events : feedEvents;
  const numberOfRecommendedEvents = feedEvents?.filter((event) => event.isRecommendedEvent).length ?? 0;

  return {
    events,
    totalEventsByType: {
      numberOfRecommendedEvents,
      numberOfTrendingEvents: (feedEvents?.length ?? 0) - numberOfRecommendedEvents,
    },
    showSkeleton: source.isPending || (locationLoading && !onlyLikedEvents),
    /** True also when a later page or a refresh has failed: the events that are held stay. */
    hasSuccessfullyLoadedEvents: !!events,
    isFetchingNextPage: !onlyLikedEvents && feed.isFetchingNextPage,
    onEndReached() {
      if (!onlyLikedEvents && feed.hasNextPage && !feed.isFetchingNextPage) void feed.fetchNextPage();
    },
    refetch: (): Promise<unknown> => source.refetch(),
  };
}

const useGetLikedEvents = (options: QueryChoices) =>
  useQuery(trpc.events.getLikedEvents.queryOptions(undefined, options));

export const useGetAccountSocialMetrics = (options?: QueryChoices) =>
  useQuery(trpc.social.account.getAccountSocialMetrics.queryOptions(undefined, options));
