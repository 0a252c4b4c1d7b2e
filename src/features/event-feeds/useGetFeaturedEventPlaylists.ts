import { useQuery } from '@tanstack/react-query';
import type { DiscoveryLocation } from '@/domain/locations';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type FeaturedEventPlaylist =
  RouterOutputs['events']['playlists']['getFeaturedEventPlaylists']['playlists'][number];
export type PlaylistCurator = FeaturedEventPlaylist['curator'];

/** Vexo Selects: the playlists that the staff has picked. Without a place they hold their events of everywhere. */
export const useGetFeaturedEventPlaylists = (location?: DiscoveryLocation, options?: QueryChoices) =>
  useQuery(trpc.events.playlists.getFeaturedEventPlaylists.queryOptions(location, options));
