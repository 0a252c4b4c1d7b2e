import { z } from 'zod';
import { objectId, router, sessionProcedure } from '../trpc';

export const recommendationsRouter = router({
  trackUserEventContext: sessionProcedure
    .input(z.strictObject({ eventId: objectId, eventType: z.string(), timeSpentMS: z.number().min(0) }))
    .mutation(({ ctx, input }) => {
      if (ctx.account) ctx.world.viewingTimes.push({ ...input, accountId: ctx.account._id });
      return null;
    }),
});
