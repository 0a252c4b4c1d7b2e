import { z } from 'zod';
import { objectId, publicProcedure, router } from '../trpc';
import { eventById } from '../world/events';
import { latestOrganizerPost } from '../world/feed';

export const streamRouter = router({
  getMostRecentOrganizerActivity: publicProcedure
    .input(z.strictObject({ eventId: objectId }))
    .query(({ ctx, input }) => ({
      mostRecentOrganizerFeedItem: latestOrganizerPost(ctx.world, eventById(ctx.world, input.eventId), ctx.account),
    })),
});
