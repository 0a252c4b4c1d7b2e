import { useInfiniteQuery } from '@tanstack/react-query';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { trpc } from '@/services/api/trpc';
import type { ExploreQueryInput } from './processExploreParams';

type Feed = ExploreQueryInput & { enabled?: boolean };

const { getExploreEvents, getRecommendedExploreEvents } = trpc.events;

// The feeds wait for their place: "Near Me" without coordinates is answered with nothing.
const useFeed = (procedure: typeof getExploreEvents, { enabled = true, ...input }: Feed) =>
  useInfiniteQuery(
    procedure.infiniteQueryOptions(input, {
      enabled: enabled && input.isEnabled,
      getNextPageParam,
    }),
  );

export const useGetExploreEvents = (feed: Feed) => useFeed(getExploreEvents, feed);

export const useGetRecommendedExploreEvents = (feed: Feed) => useFeed(getRecommendedExploreEvents, feed);
