import { z } from 'zod';
import { accountProcedure, objectId, pagedInput, router } from '../trpc';
import { closeCartOfOffer } from '../world/checkout/settle';
import { unlockedEvent } from '../world/events/eventLocks';
import { listedTicket } from '../world/tickets/tickets';
import {
  activeEntries,
  joinWaitlist,
  ownWaitlistEntry,
  updateWaitlistEntry,
  waitlistEntryView,
} from '../world/waitlist/waitlist';

export const waitlistRouter = router({
  getWaitlistEntryById: accountProcedure
    .input(z.strictObject({ waitlistEntryId: objectId }))
    .query(({ ctx, input }) => ({
      waitlistEntry: waitlistEntryView(ctx.world, ownWaitlistEntry(ctx.world, ctx.account, input.waitlistEntryId)),
    })),

  getUserHasWaitlistEntries: accountProcedure
    .input(z.strictObject({}))
    .query(({ ctx }) => ({ hasWaitlistEntries: activeEntries(ctx.world, ctx.account._id).length > 0 })),

  getActiveWaitlistEntriesForUser: accountProcedure
    .input(pagedInput({ limit: z.int().min(1).max(100), cursor: z.int().min(0).nullish() }))
    .query(({ ctx, input: { limit, cursor } }) => {
      const entries = activeEntries(ctx.world, ctx.account._id);
      const end = (cursor ?? 0) + limit;
      return {
        waitlistEntries: entries.slice(cursor ?? 0, end).map((entry) => waitlistEntryView(ctx.world, entry)),
        nextCursor: end < entries.length ? end : undefined,
      };
    }),

  joinWaitlist: accountProcedure
    .input(z.strictObject({ eventId: objectId, ticketTypeId: objectId, quantityRequested: z.int().positive() }))
    .mutation(({ ctx, input: { eventId, ticketTypeId, quantityRequested: quantity } }) => {
      unlockedEvent(ctx.world, eventId, ctx.visitor);
      const ticket = listedTicket(ctx.world, ctx.account._id, { eventId, ticketTypeId });
      const entry = joinWaitlist(ctx.world, { accountId: ctx.account._id, ticket, quantity });
      return { waitlistEntry: waitlistEntryView(ctx.world, entry) };
    }),

  updateWaitlistEntry: accountProcedure
    .input(
      z.strictObject({
        waitlistEntryId: objectId,
        status: z.enum(['cancelled', 'offered-declined']).optional(),
        requestedQuantity: z.int().positive().optional(),
      }),
    )
    .mutation(async ({ ctx, input: { waitlistEntryId, ...change } }) => {
      const entry = ownWaitlistEntry(ctx.world, ctx.account, waitlistEntryId);
      if (change.status) await closeCartOfOffer(ctx.world, entry._id);
      updateWaitlistEntry(ctx.world, entry, change);
      return { success: true };
    }),
});
