import { z } from 'zod';
import { contactOrganizerSchema, isSharecutRefPath } from '@/domain';
import { accountProcedure, objectId, pagedInput, publicProcedure, router, sessionProcedure } from '../trpc';
import { contactOrganizer } from '../world/contact';
import { unlockedEvent } from '../world/eventLocks';
import { eventPageData } from '../world/eventPage';
import { eventById, eventByUrl } from '../world/events';
import { guestlistPage, hasLiked, likeAttendee, unlikeAttendee } from '../world/guests';
import { toggleEventLike } from '../world/likes';
import { cancelRsvp } from '../world/orders/cancelRsvp';
import { organizerEvent } from '../world/organizerEvents';
import { priceTicketFrom } from '../world/prices';
import { eventPageButton, saleList } from '../world/tickets';
import { eventEdit, updateEvent } from '../world/updateEvent';

const link = { url: z.string(), isUsingShortLink: z.boolean() };
const attendee = z.strictObject({ eventId: objectId, attendeeId: objectId });

const ticketPrice = z.discriminatedUnion('type', [
  z.strictObject({ type: z.literal('rawPrice'), rawPrice: z.number().min(0) }),
  z.strictObject({ type: z.literal('grossPrice'), grossPrice: z.number().min(0) }),
  z.strictObject({ type: z.literal('totalPrice'), totalPrice: z.number().min(0) }),
]);

export const eventsRouter = router({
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
    .query(({ ctx: { world, account: viewer, visitor }, input }) => {
      const event = unlockedEvent(world, input.eventId, visitor);
      const { listed, ...list } = saleList(world, {
        event,
        viewer,
        password: input.password,
        channel: input.availabilityFilter,
      });
      const button = input.includeEventPageButtonInfo
        ? eventPageButton(world, { event, viewer, listed, ...list })
        : undefined;
      return { ...list, eventPageButtonInfo: button };
    }),

  trackEventPageView: publicProcedure
    .input(z.strictObject({ ...link, trackingLink: z.string().optional(), affiliateLink: z.string().optional() }))
    .query(() => null),

  fetchEventGuestlist: publicProcedure
    .input(
      pagedInput({
        eventId: objectId,
        limit: z.int().min(1).max(100),
        cursor: z.int().min(0).nullish(),
        viewerId: objectId.optional(), // only tells cached answers apart; the session says who asks
      }),
    )
    .query(({ ctx, input }) =>
      guestlistPage(ctx.world, {
        event: unlockedEvent(ctx.world, input.eventId, ctx.visitor),
        viewer: ctx.account,
        cursor: input.cursor ?? 0,
        limit: input.limit,
      }),
    ),

  likeAttendee: accountProcedure.input(attendee).mutation(({ ctx, input }) => {
    likeAttendee(ctx.world, { ...input, accountId: ctx.account._id });
    return { success: true };
  }),
  unlikeAttendee: accountProcedure.input(attendee).mutation(({ ctx, input }) => {
    unlikeAttendee(ctx.world, { ...input, accountId: ctx.account._id });
    return { success: true };
  }),
  isAttendeeLikedByRequester: publicProcedure
    .input(attendee)
    .query(({ ctx, input }) => hasLiked(ctx.world, { ...input, accountId: ctx.account?._id })),

  toggleEventLike: accountProcedure.input(z.strictObject({ eventId: objectId })).mutation(({ ctx, input }) => ({
    liked: toggleEventLike(ctx.world, ctx.account._id, input.eventId),
    accountId: ctx.account._id,
  })),

  cancelRSVP: accountProcedure.input(z.strictObject({ eventId: objectId })).mutation(({ ctx, input }) => {
    cancelRsvp(ctx.world, ctx.account, input.eventId);
    return { success: true };
  }),

  contactOrganizer: publicProcedure
    .input(contactOrganizerSchema.extend({ eventId: objectId }).strict())
    .mutation(({ ctx, input }) => {
      contactOrganizer(ctx.world, input);
      return { success: true };
    }),

  getEvent: sessionProcedure
    .input(z.strictObject({ eventId: objectId }))
    .query(({ ctx, input }) => organizerEvent(ctx.world, ctx.viewer, input.eventId)),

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

  playlists: router({
    checkEventInPlaylist: publicProcedure
      .input(z.strictObject({ eventId: objectId, slug: z.string() }))
      .query(({ ctx, input }) => ({
        // No playlists are kept yet: each one for Sharecuts holds the events that make an offer.
        exists: isSharecutRefPath(input.slug) && !!eventById(ctx.world, input.eventId).publicSharecutOffer,
      })),
  }),
});
