import { z } from 'zod';
import { objectId, publicProcedure, router, sessionProcedure } from '../trpc';
import { editableEvent } from '../world/editor/editorRecord';
import { SERIES_FIGURES, seriesFigures } from '../world/organizer/analytics';
import {
  canChangeSeriesStatus,
  futureSeriesTicketIds,
  isProvisioned,
  seriesPage,
  updateSeries,
} from '../world/series/series';

const t = z.string().optional();
const question = z.union([
  z.strictObject({ url: z.string(), t }),
  z.strictObject({ hexUrl: z.string(), t }),
  z.strictObject({ id: objectId, groupId: objectId }),
  z.strictObject({ id: objectId, eventId: objectId, limit: z.int().positive() }),
]);
const status = z.enum(['live', 'draft']);
const template = z
  .object({
    name: z.string().optional(),
    shortDescription: z.string().nullish(),
    description: z.string().nullish(),
    flyer: z.string().optional(),
    applyTo: z.strictObject({ type: z.literal('only-new') }).optional(), // events that exist stay as they are
  })
  .transform(({ applyTo: _, ...fields }) => fields);

export const multiSessionEventsRouter = router({
  getMultiSessionEvent: publicProcedure
    .input(question)
    .query(({ ctx, input }) => seriesPage(ctx.world, ctx.viewer, input)),
  trackPageView: publicProcedure
    .input(
      z.union([
        z.strictObject({ url: z.string(), trackingLinkValue: t }),
        z.strictObject({ hexUrl: z.string(), trackingLinkValue: t }),
      ]),
    )
    .query(() => null),
  updateMultiSessionEvent: sessionProcedure
    .input(
      z.strictObject({
        id: objectId,
        groupId: objectId,
        name: z.string().optional(),
        description: z.string().nullish(),
        flyer: z.string().optional(),
        eventTemplate: template.optional(),
        endDate: z.iso.datetime({ offset: true }).optional(),
        total: z.int().min(2, 'There must be at least two events.').optional(),
        status: status.optional(),
      }),
    )
    .mutation(({ ctx, input: { groupId, ...change } }) => {
      updateSeries(ctx.world, ctx.viewer, change);
      return { success: true };
    }),
  checkMultisessionEventProvisioningStatus: sessionProcedure
    .input(z.strictObject({ id: objectId, groupId: objectId }))
    .query(({ ctx, input }) => ({ completed: isProvisioned(ctx.world, ctx.viewer, input.id) })),
  getFutureSeriesTicketIds: sessionProcedure.input(z.strictObject({ eventId: objectId })).query(({ ctx, input }) => ({
    ticketIds: futureSeriesTicketIds(ctx.world, editableEvent(ctx.world, ctx.viewer, input.eventId)),
  })),
  getMultiSessionSectionalData: sessionProcedure
    .input(z.strictObject({ groupId: objectId, mseId: objectId, dataPoints: z.array(z.enum(SERIES_FIGURES)) }))
    .query(({ ctx, input }) => seriesFigures(ctx.world, ctx.viewer, input)),
  canChangeMultiSessionEventStatus: sessionProcedure
    .input(z.strictObject({ id: objectId, groupId: objectId, status }))
    .query(({ ctx, input }) => canChangeSeriesStatus(ctx.world, ctx.viewer, input)),
});
