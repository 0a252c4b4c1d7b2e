import { z } from 'zod';
import { contactOrganizerSchema } from '@/domain';
import { accountProcedure, objectId, publicProcedure } from '../../trpc';
import { releaseTickets } from '../../world/checkout/abandonedCarts';
import { eventOfStaff } from '../../world/door/lookup';
import { contactOrganizer } from '../../world/event-page/contact';
import { eventPageData } from '../../world/event-page/eventPage';
import { eventByUrl, toggleEventLike } from '../../world/events/events';
import { unlockedEvent } from '../../world/guests/eventLocks';
import { cancelRsvp } from '../../world/orders/cancelRsvp';
import { countVisit } from '../../world/organizer/trackingLinks';
import { countSharecutClick } from '../../world/sharecuts/sharecuts';
import { eventPageButton, saleList } from '../../world/tickets/tickets';
import { serveWaitlistsOf } from '../../world/waitlist/makeOffers';

const link = { url: z.string(), isUsingShortLink: z.boolean() };

export const pageProcedures = {
  getEventByUrl: publicProcedure
    .input(z.strictObject({ ...link, password: z.string().optional(), buildAttendeeData: z.boolean() }))
    .query(({ ctx, input: { password, buildAttendeeData, ...address } }) =>
      eventPageData(ctx.world, {
        event: eventByUrl(ctx.world, address),
        visitor: ctx.visitor,
        password,
        buildAttendeeData,
      }),
    ),

  getEventTickets: publicProcedure
    .input(
      z.strictObject({
        eventId: objectId,
        availabilityFilter: z.enum(['event_page', 'tap_to_pay']),
        includeEventPageButtonInfo: z.boolean().optional(),
        password: z.string().optional(),
      }),
    )
    .query(async ({ ctx: { world, account, visitor, viewer: session }, input }) => {
      // At the door the tickets are for a buyer who is not the one that asks.
      const isDoor = input.availabilityFilter === 'tap_to_pay';
      const viewer = isDoor ? undefined : account;
      const event = isDoor ? eventOfStaff(world, session, input.eventId) : unlockedEvent(world, input.eventId, visitor);
      await releaseTickets(world, event._id);
      const { listed, ...list } = saleList(world, {
        event,
        viewer,
        holderId: isDoor ? session?.claims.session : viewer?._id,
        password: input.password,
        channel: input.availabilityFilter,
      });
      const button = input.includeEventPageButtonInfo ? eventPageButton(world, { event, viewer, listed }) : undefined;
      return { ...list, eventPageButtonInfo: button };
    }),

  trackEventPageView: publicProcedure
    .input(z.strictObject({ ...link, trackingLink: z.string().optional(), affiliateLink: z.string().optional() }))
    .query(({ ctx, input }) => {
      const event = eventByUrl(ctx.world, input);
      countVisit(ctx.world, event, input.trackingLink);
      countSharecutClick(ctx.world, event._id, input.affiliateLink);
      return null;
    }),

  toggleEventLike: accountProcedure
    .input(z.strictObject({ eventId: objectId, liked: z.boolean().optional() }))
    .mutation(({ ctx, input }) => ({
      liked: toggleEventLike(ctx.world, ctx.account._id, input.eventId, input.liked),
      accountId: ctx.account._id,
    })),

  cancelRSVP: accountProcedure
    .input(z.strictObject({ eventId: objectId, orderId: objectId.optional() }))
    .mutation(async ({ ctx, input }) => {
      cancelRsvp(ctx.world, ctx.account, input);
      await serveWaitlistsOf(ctx.world, input.eventId);
      return { success: true };
    }),

  contactOrganizer: publicProcedure
    .input(contactOrganizerSchema.extend({ eventId: objectId }).strict())
    .mutation(({ ctx, input }) => {
      contactOrganizer(ctx.world, input);
      return { success: true };
    }),
};
