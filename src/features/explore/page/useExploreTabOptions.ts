import { useQuery } from '@tanstack/react-query';
import { type ExploreFilterParams, processExploreParams } from '@/features/event-feeds/processExploreParams';
import { trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import type { ExploreTabValue } from '../card/useExploreCard';
import { useExplorePageContext } from '../filters/ExplorePageContext';

export type ExploreTabOption = { value: ExploreTabValue; label: string };

export const onlyFollowing = (params: ExploreFilterParams): ExploreFilterParams => ({ ...params, following: 'All' });

function useGetFollowingEventsCount(params: ExploreFilterParams) {
  const { auth } = useSession();
  const { isEnabled, limit, ...input } = processExploreParams(onlyFollowing(params));
  const { data } = useQuery(trpc.events.getExploreEvents.queryOptions(input, { enabled: isEnabled && !!auth }));
  return data?.events.length ?? 0;
}

export function useExploreTabOptions(): ExploreTabOption[] {
  const { params, defaultSortOption } = useExplorePageContext();
  const { isAccountSession } = useSession();
  const count = useGetFollowingEventsCount(params);
  const first = { value: defaultSortOption, label: defaultSortOption === 'forYou' ? 'For You' : 'Trending' };
  if (!isAccountSession) return [first];
  return [
    first,
    { value: 'following', label: count ? `Following (${count})` : 'Following' },
    { value: 'saved', label: 'Saved' },
  ];
}
