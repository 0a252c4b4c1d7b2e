import { z } from 'zod';
import { locationSchema } from '@/domain';
import { objectId, pagedInput, publicProcedure, router } from '../../trpc';
import { homeCarousels } from '../../world/home/carousels';
import { categoryFeed } from '../../world/home/categories';
import { countPlaylistView, featuredPlaylists, isInPlaylist, playlistPage } from '../../world/home/playlists';
import { tasteFeed } from '../../world/home/tasteFeed';
import { cursorInput } from '../../world/pages';
import { coordinatesInput, feedWindow } from './explore';

const filters = { ...feedWindow, coordinates: coordinatesInput, limit: z.int().min(1).max(100) };
const isDateFilterSelected = z.boolean();

export const homeProcedures = {
  getHomeTabCarousels: publicProcedure
    .input(z.strictObject({ ...filters, isDateFilterSelected }))
    .query(({ ctx, input }) => ({ carousels: homeCarousels(ctx.world, input, ctx.account) })),

  getEventsForCategory: publicProcedure
    .input(pagedInput({ ...filters, category: z.string(), cursor: cursorInput }))
    .query(({ ctx, input }) => categoryFeed(ctx.world, input, ctx.account)),

  getSpotifyCarouselEvents: publicProcedure
    .input(pagedInput({ ...filters, isDateFilterSelected, cursor: cursorInput }))
    .query(({ ctx, input }) => tasteFeed(ctx.world, input, ctx.account)),

  playlists: router({
    getFeaturedEventPlaylists: publicProcedure
      .input(locationSchema.optional())
      .query(({ ctx, input }) => ({ playlists: featuredPlaylists(ctx.world, input, ctx.account) })),

    getEventPlaylist: publicProcedure
      .input(z.strictObject({ slug: z.string(), location: locationSchema.optional() }))
      .query(({ ctx, input }) => ({ playlist: playlistPage(ctx.world, input.slug, input.location, ctx.account) })),

    trackEventPlaylistView: publicProcedure
      .input(z.strictObject({ playlistSlug: z.string() }))
      .query(({ ctx, input }) => {
        countPlaylistView(ctx.world, input.playlistSlug);
        return null;
      }),

    checkEventInPlaylist: publicProcedure
      .input(z.strictObject({ eventId: objectId, slug: z.string() }))
      .query(({ ctx, input }) => ({ exists: isInPlaylist(ctx.world, input.slug, input.eventId) })),
  }),
};
