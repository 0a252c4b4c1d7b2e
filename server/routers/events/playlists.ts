import { z } from 'zod';
import { locationSchema } from '@/domain';
import { objectId, publicProcedure, router } from '../../trpc';
import { countPlaylistView, featuredPlaylists, isInPlaylist, playlistPage } from '../../world/home/playlists';

export const playlistProcedures = {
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
