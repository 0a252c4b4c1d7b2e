import { z } from 'zod';
import { objectId, sessionProcedure } from '../../trpc';
import { ticketProgress } from '../../world/door/lookup';
import { createPin, pinsOf, removePin } from '../../world/door/pins';

const ofEvent = z.strictObject({ eventId: objectId });

export const doorProcedures = {
  fetchEventTicketProgress: sessionProcedure
    .input(ofEvent)
    .query(({ ctx, input }) => ticketProgress(ctx.world, ctx.viewer, input.eventId)),

  fetchEventPins: sessionProcedure
    .input(ofEvent)
    .query(({ ctx, input }) => pinsOf(ctx.world, ctx.viewer, input.eventId)),
  createEventPin: sessionProcedure
    .input(ofEvent)
    .mutation(({ ctx, input }) => createPin(ctx.world, ctx.viewer, input.eventId)),
  deleteEventPin: sessionProcedure.input(ofEvent.extend({ pinId: objectId })).mutation(({ ctx, input }) => {
    removePin(ctx.world, ctx.viewer, input);
    return { eventId: input.eventId };
  }),
};
