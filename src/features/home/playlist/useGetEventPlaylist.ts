import { keepPreviousData, useQuery } from '@tanstack/react-query';
import type { DiscoveryLocation } from '@/domain/locations';
import { trpc } from '@/services/api/trpc';

/** The cards of the last place stay until those of a new one have come. */
export const useGetEventPlaylist = (input: { slug: string; location: DiscoveryLocation }) =>
  useQuery(trpc.events.playlists.getEventPlaylist.queryOptions(input, { placeholderData: keepPreviousData }));
