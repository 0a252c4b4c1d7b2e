import { z } from 'zod';
import { accountProcedure, objectId, router } from '../trpc';
import { ownWaitlistEntry, waitlistEntryView } from '../world/waitlist';

export const waitlistRouter = router({
  getWaitlistEntryById: accountProcedure
    .input(z.strictObject({ waitlistEntryId: objectId }))
    .query(({ ctx, input }) => ({
      waitlistEntry: waitlistEntryView(ctx.world, ownWaitlistEntry(ctx.world, ctx.account, input.waitlistEntryId)),
    })),
});
