import { z } from 'zod';
import { accountProcedure, objectId, sessionProcedure } from '../../trpc';
import { eventEdit, updateEvent } from '../../world/editor/updateEvent';
import { eventById } from '../../world/events/events';
import { priceTicketFrom } from '../../world/events/prices';

const ticketPrice = z.discriminatedUnion('type', [
  z.strictObject({ type: z.literal('rawPrice'), rawPrice: z.number().min(0) }),
  z.strictObject({ type: z.literal('grossPrice'), grossPrice: z.number().min(0) }),
  z.strictObject({ type: z.literal('totalPrice'), totalPrice: z.number().min(0) }),
]);

export const editorProcedures = {
  updateEvent: sessionProcedure.input(eventEdit).mutation(({ ctx, input }) => {
    const { _id } = updateEvent(ctx.world, ctx.viewer, input);
    return { _id, success: true };
  }),

  calculateTicketPrice: accountProcedure
    .input(
      z.strictObject({
        groupId: objectId.optional(),
        eventId: objectId.optional(),
        ticketId: objectId.optional(),
        ticketPriceInput: ticketPrice,
      }),
    )
    .mutation(({ ctx, input }) =>
      priceTicketFrom(input.ticketPriceInput, input.eventId ? eventById(ctx.world, input.eventId) : undefined),
    ),
};
