import { z } from 'zod';
import { isSharecutRefPath } from '@/domain';
import { objectId, publicProcedure, router } from '../../trpc';
import { eventById } from '../../world/events/events';

export const playlistProcedures = {
  playlists: router({
    checkEventInPlaylist: publicProcedure
      .input(z.strictObject({ eventId: objectId, slug: z.string() }))
      .query(({ ctx, input }) => ({
        // No playlists are kept yet: each one for Sharecuts holds the events that make an offer.
        exists: isSharecutRefPath(input.slug) && !!eventById(ctx.world, input.eventId).publicSharecutOffer,
      })),
  }),
};
