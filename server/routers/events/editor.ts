import { z } from 'zod';
import { objectId, publicProcedure, sessionProcedure } from '../../trpc';
import { editableEvent, eventForVisualEditor } from '../../world/editor/editorRecord';
import { eventEdit, ticketEdits, ticketPrice } from '../../world/editor/edits';
import { diffTickets, editTicketsOfEvent } from '../../world/editor/editTickets';
import { updateEvent } from '../../world/editor/updateEvent';
import { priceTicketFrom } from '../../world/events/prices';
import { ticketTypesOf } from '../../world/events/ticketTypes';
import { serveAllWaitlists } from '../../world/waitlist/makeOffers';

const typedPrice = z.discriminatedUnion('type', [
  z.strictObject({ type: z.literal('rawPrice'), rawPrice: ticketPrice }),
  z.strictObject({ type: z.literal('grossPrice'), grossPrice: ticketPrice }),
  z.strictObject({ type: z.literal('totalPrice'), totalPrice: ticketPrice }),
]);

const named = (tickets: { id: string; name: string }[]) => tickets.map(({ id, name }) => ({ id, name }));

export const editorProcedures = {
  getEventForVisualEditor: sessionProcedure
    .input(z.strictObject({ eventId: objectId, includeWaitlistCounts: z.boolean().optional() }))
    .query(({ ctx: { world, viewer }, input }) =>
      eventForVisualEditor(world, editableEvent(world, viewer, input.eventId), input.includeWaitlistCounts),
    ),

  updateEvent: sessionProcedure.input(eventEdit).mutation(async ({ ctx, input }) => {
    const { _id } = updateEvent(ctx.world, ctx.viewer, input);
    if (input.tickets || input.ticketChanges) await serveAllWaitlists(ctx.world);
    return { _id, success: true };
  }),

  diffTicketUpdates: sessionProcedure
    .input(z.strictObject({ eventId: objectId, tickets: ticketEdits }))
    .query(({ ctx: { world, viewer }, input }) => {
      const { _id } = editableEvent(world, viewer, input.eventId);
      const diff = diffTickets(ticketTypesOf(world, _id), editTicketsOfEvent(world, _id, input.tickets));
      return {
        newTickets: named(diff.newTickets),
        updatedTickets: named(diff.updatedTickets),
        deletedTickets: named(diff.deletedTickets),
      };
    }),

  // While an event is being made `eventId` is that of its pending event, which has the standard fees.
  calculateTicketPrice: publicProcedure
    .input(
      z.strictObject({
        groupId: objectId.optional(),
        eventId: objectId.optional(),
        ticketId: objectId.optional(),
        ticketPriceInput: typedPrice,
      }),
    )
    .mutation(({ ctx, input }) => priceTicketFrom(input.ticketPriceInput, ctx.world.events.get(input.eventId ?? ''))),
};
