import { z } from 'zod';
import { createTrackingLinkSchema } from '@/domain';
import { objectId, router, sessionProcedure } from '../../trpc';
import { eventById } from '../../world/events/events';
import { eventAnalytics } from '../../world/organizer/analytics';
import { orderList } from '../../world/organizer/orderList';
import { organizerEvent } from '../../world/organizer/organizerEvents';
import { createTrackingLink, trackingLinksFor } from '../../world/organizer/trackingLinks';
import { cursorInput } from '../../world/pages';
import { eventProcedure } from '../eventProcedure';

const ofEvent = sessionProcedure.input(z.strictObject({ eventId: objectId }));

export const organizerProcedures = {
  getEvent: ofEvent.query(({ ctx, input }) => organizerEvent(ctx.world, ctx.viewer, input.eventId)),

  getEventAnalytics: eventProcedure('view_sales_analytics').query(({ ctx }) => eventAnalytics(ctx.world, ctx.event)),

  fetchEventOrders: eventProcedure('view_attendee')
    .input(z.object({ search: z.string().max(200).optional(), limit: z.int().min(1).max(100), cursor: cursorInput }))
    .query(({ ctx, input }) => orderList(ctx.world, ctx.event, input)),

  trackingLinks: router({
    getTrackingLinks: ofEvent.query(({ ctx, input }) =>
      trackingLinksFor(ctx.world, ctx.viewer, eventById(ctx.world, input.eventId)),
    ),
    createTrackingLink: eventProcedure('edit_event_tracking_links')
      .input(z.object({ value: createTrackingLinkSchema.shape.value.max(100, 'That name is too long.') }))
      .mutation(({ ctx, input }) => createTrackingLink(ctx.world, ctx.event, input.value)),
  }),
};
