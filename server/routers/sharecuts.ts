/*
 * Answers the app's sharecut calls by handing the session's account id to the world functions.
 * Where the app sends an account id of its own, demandSelf compares it first and throws FORBIDDEN
 * on a mismatch. The id from the input serves for that comparison alone; the work is done under
 * the session's id.
 */
import { TRPCError } from '@trpc/server';
import { z } from 'zod';
import { accountProcedure, objectId, router } from '../trpc';
import { eventById } from '../world/events/events';
import { affiliate, affiliationsOf, sharecutEligibility, sharecutLink } from '../world/sharecuts/sharecuts';

export const sharecutsRouter = router({
  generateAffiliation: accountProcedure
    .input(z.strictObject({ userId: objectId, eventId: objectId }))
    .mutation(({ ctx, input }) => {
      // Stands before the event lookup, so a foreign id is refused whether or not the event
      // exists.
      demandSelf(ctx.account._id, input.userId);
      affiliate(ctx.world, eventById(ctx.world, input.eventId), ctx.account._id);
      return { success: true };
    }),
  getPublicSharecutOfferLink: accountProcedure
    .input(z.strictObject({ eventId: objectId }))
    .mutation(({ ctx, input }) => sharecutLink(ctx.world, eventById(ctx.world, input.eventId), ctx.account._id)),
  getSharecutEligibility: accountProcedure.input(z.strictObject({ accountId: objectId })).query(({ ctx, input }) => {
    demandSelf(ctx.account._id, input.accountId);
    return sharecutEligibility(ctx.world, ctx.account._id);
  }),
  getAffiliations: accountProcedure.query(({ ctx }) => affiliationsOf(ctx.world, ctx.account._id)),
});

/** The session says who asks; an id that the app sends along may only agree. */
function demandSelf(accountId: string, given: string) {
  if (given !== accountId) throw new TRPCError({ code: 'FORBIDDEN', message: 'This belongs to somebody else.' });
}
