import { type SkipToken, useQuery } from '@tanstack/react-query';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type HomeTabCarousel = RouterOutputs['events']['getHomeTabCarousels']['carousels'][number];

/** The id of the carousel that follows a person's Spotify taste. */
export const SPOTIFY_TASTE = 'spotify-taste';

export const useGetHomeTabCarousel = (input: RouterInputs['events']['getHomeTabCarousels'] | SkipToken) =>
  useQuery(trpc.events.getHomeTabCarousels.queryOptions(input));
