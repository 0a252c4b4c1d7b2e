/*
 * Lets accounts join a waitlist, change or leave their entry, and hand back tickets for others to
 * take. Calls pass through waitlistProcedure, which first lets old offers lapse, so what follows
 * works on current entries. Whatever may free or claim tickets, be it joining, updating or
 * returning, ends with a new round of offers for the ticket types concerned. Entries go out to the
 * app through waitlistEntryView.
 */
import { z } from 'zod';
import type { TicketReturnStatus } from '@/domain';
import { accountProcedure, objectId, pagedInput, router, ticketIdsInput } from '../trpc';
import { closeCartOfOffer } from '../world/checkout/settle';
import { unlockedEvent } from '../world/guests/eventLocks';
import type { Id } from '../world/ids';
import type { Order } from '../world/orders/records';
import { updateReturnedTickets } from '../world/orders/returns';
import { listedTicket } from '../world/tickets/tickets';
import { waitlistEntryView } from '../world/waitlist/entryView';
import { lapseOffers, makeOffers, makeOffersFor } from '../world/waitlist/makeOffers';
import {
  activeEntries,
  changeQuantity,
  declineOffer,
  joinWaitlist,
  leaveWaitlist,
  ownWaitlistEntry,
} from '../world/waitlist/waitlist';
import type { World } from '../world/world';

/**
 * The minimum of 1 matters further down as well: updateWaitlistEntry tells by truthiness whether a
 * quantity was sent, and a 0 would look like none.
 */
const quantity = z
  .int('Please ask for a whole number of tickets.')
  .min(1, 'Please ask for at least one ticket.')
  .max(1000);

type WaitlistPage = { waitlistEntries?: ReturnType<typeof waitlistEntryView>[]; nextCursor?: number };

/** Nobody is shown an offer that has run out since the last minute's round. */
const waitlistProcedure = accountProcedure.use(async ({ ctx, next }) => {
  // Awaited before next(), so that a procedure doesn't read entries while their offers are still
  // being lapsed.
  await lapseOffers(ctx.world);
  return next();
});

type ReturnsView = { success: boolean; offeredTicketIds?: Id[]; soldTicketIds?: Id[] };

/** Tells which of the order's tickets are on offer to somebody, or sold: these can't be taken back. */
async function offerReturns(world: World, { tickets }: Order): Promise<ReturnsView> {
  // A ticket that was not handed back has no returned record and so falls into neither list.
  const idsOf = (status: TicketReturnStatus) =>
    tickets.filter(({ returned }) => returned?.status === status).map(({ id }) => id);
  // Say a is 'pending-offered', b is 'completed' and c was not returned: the lists are ['a'] and
  // ['b']. Both are fixed before the offers below are made, so a ticket that gets its offer in
  // that round is not named in this answer.
  const [offeredTicketIds, soldTicketIds] = [idsOf('pending-offered'), idsOf('completed')];
  // Covers the ticket types of the whole order, not just of the tickets chosen. Two tickets of one
  // type pass its id twice.
  await makeOffersFor(
    world,
    tickets.map(({ ticketTypeId }) => ticketTypeId),
  );
  return { success: true, offeredTicketIds, soldTicketIds };
}

export const waitlistRouter = router({
  getWaitlistEntryById: waitlistProcedure
    .input(z.strictObject({ waitlistEntryId: objectId }))
    .query(({ ctx, input }) => ({
      waitlistEntry: waitlistEntryView(ctx.world, ownWaitlistEntry(ctx.world, ctx.account, input.waitlistEntryId)),
    })),

  getUserHasWaitlistEntries: waitlistProcedure
    .input(z.strictObject({}))
    .query(({ ctx }) => ({ hasWaitlistEntries: activeEntries(ctx.world, ctx.account._id).length > 0 })),

  getActiveWaitlistEntriesForUser: waitlistProcedure
    .input(pagedInput({ limit: z.int().min(1).max(100), cursor: z.int().min(0).nullish() }))
    .query(({ ctx, input: { limit, cursor } }): WaitlistPage => {
      const entries = activeEntries(ctx.world, ctx.account._id);
      // A cursor is a position in the list. With 45 entries and a limit of 20, the first page ends
      // at 20 and gives 20 as nextCursor, the second gives 40, and the third would end at 60, past
      // the list, so it gives none. A page that ends exactly at the last entry gives none either.
      const end = (cursor ?? 0) + limit;
      return {
        waitlistEntries: entries.slice(cursor ?? 0, end).map((entry) => waitlistEntryView(ctx.world, entry)),
        nextCursor: end < entries.length ? end : undefined,
      };
    }),

  joinWaitlist: waitlistProcedure
    .input(z.strictObject({ eventId: objectId, ticketTypeId: objectId, quantityRequested: quantity }))
    .mutation(async ({ ctx: { world, account, visitor }, input: { quantityRequested, ...which } }) => {
      // The result isn't used: what counts is that a throw here ends the call before an entry is
      // made.
      unlockedEvent(world, which.eventId, visitor);
      const ticket = listedTicket(world, account._id, which);
      const entry = joinWaitlist(world, { accountId: account._id, ticket, quantity: quantityRequested });
      // Offers are made before the view is built, so that one made to the new entry straight away
      // can show in the answer.
      await makeOffers(world, ticket.id);
      return { waitlistEntry: waitlistEntryView(world, entry) };
    }),

  updateWaitlistEntry: waitlistProcedure
    .input(
      z
        .strictObject({
          waitlistEntryId: objectId,
          status: z.enum(['cancelled', 'offered-declined']).optional(),
          requestedQuantity: quantity.optional(),
        })
        .refine(
          ({ status, requestedQuantity }) => !status !== !requestedQuantity,
          'Change the status or the quantity.',
        ),
    )
    .mutation(async ({ ctx: { world, account }, input: { waitlistEntryId, status, requestedQuantity } }) => {
      // Looks the entry up together with the account, before anything is changed.
      const entry = ownWaitlistEntry(world, account, waitlistEntryId);
      // The schema lets through either a status or a quantity: with both or neither, the two
      // negations are equal and the input is refused. So just one of these three branches runs.
      if (requestedQuantity) changeQuantity(world, entry, requestedQuantity);
      if (status === 'cancelled') leaveWaitlist(entry);
      if (status === 'offered-declined') {
        // The cart of the offer is closed first. If that fails, the offer is not declined and no
        // new round of offers starts.
        await closeCartOfOffer(world, entry._id);
        declineOffer(world, entry);
      }
      // Runs after each kind of change, since a smaller wish, a departure or a declined offer may
      // leave tickets for others of the same type.
      await makeOffers(world, entry.ticketTypeId);
      return { success: true };
    }),

  // The whole choice, too: an earlier one, whose answer got lost, may have put another ticket on the waitlist.
  returnTickets: waitlistProcedure
    .input(z.strictObject({ orderId: objectId, ticketIds: ticketIdsInput.min(1, 'Choose a ticket first.') }))
    .mutation(({ ctx, input }) => offerReturns(ctx.world, updateReturnedTickets(ctx.world, ctx.account, input))),

  updateReturnedTickets: waitlistProcedure
    .input(z.strictObject({ orderId: objectId, ticketIds: ticketIdsInput }))
    .mutation(({ ctx, input }) => offerReturns(ctx.world, updateReturnedTickets(ctx.world, ctx.account, input))),
});
