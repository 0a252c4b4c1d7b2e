import { z } from 'zod';
import { objectId, publicProcedure, router } from '../trpc';
import { unlockedEvent } from '../world/events/eventLocks';
import { latestOrganizerPost } from '../world/feed/feed';

export const streamRouter = router({
  getMostRecentOrganizerActivity: publicProcedure
    .input(z.strictObject({ eventId: objectId }))
    .query(({ ctx, input }) => ({
      mostRecentOrganizerFeedItem: latestOrganizerPost(
        ctx.world,
        unlockedEvent(ctx.world, input.eventId, ctx.visitor),
        ctx.account,
      ),
    })),
});
