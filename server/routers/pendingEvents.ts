import { z } from 'zod';
import { objectId, publicProcedure, router, sessionProcedure } from '../trpc';
import { confirmPendingEvent } from '../world/editor/confirm';
import { pendingEventEdit, ticketPrice, timezone } from '../world/editor/edits';
import {
  createPendingEvent,
  ownPendingEvent,
  pendingEventForEditor,
  updatePendingEvent,
} from '../world/editor/pendingEvents';

export const pendingEventsRouter = router({
  createPendingEvent: publicProcedure
    .input(
      z.strictObject({
        groupId: objectId.optional(),
        isPaidEvent: z.boolean(),
        defaultAttributes: z.strictObject({ timezone }),
        price: ticketPrice,
      }),
    )
    .mutation(({ ctx, input }) => ({ pendingEventId: createPendingEvent(ctx.world, ctx.viewer, input) })),

  getPendingEvent: publicProcedure
    .input(
      z.strictObject({
        _id: objectId,
        groupId: objectId.optional(), // only tells cached answers apart
        useCreateEventThreeSchema: z.literal(true),
      }),
    )
    .query(({ ctx, input }) => {
      const pending = ownPendingEvent(ctx.world, ctx.viewer, input._id);
      return { ...(!pending.hasOldLayout && { isNewSchema: true }), pendingEvent: pendingEventForEditor(pending) };
    }),

  updatePendingEvent: publicProcedure.input(pendingEventEdit).mutation(({ ctx, input }) => {
    const { _id, groupId } = updatePendingEvent(ctx.world, ctx.viewer, input);
    return { _id, groupId };
  }),

  confirmPendingEvent: sessionProcedure
    .input(z.strictObject({ _id: objectId, groupId: objectId, status: z.enum(['live', 'draft']) }))
    .mutation(({ ctx, input }) => confirmPendingEvent(ctx.world, ctx.viewer, input)),
});
