import { z } from 'zod';
import { accountProcedure, objectId, pagedInput, publicProcedure } from '../../trpc';
import { guestlistPage, hasLiked, likeAttendee, unlikeAttendee } from '../../world/event-page/guestlist';
import { unlockedEvent } from '../../world/guests/eventLocks';

const attendee = z.strictObject({ eventId: objectId, attendeeId: objectId });

export const guestlistProcedures = {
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
    likeAttendee(ctx.world, unlockedEvent(ctx.world, input.eventId, ctx.visitor), ctx.account, input.attendeeId);
    return { success: true };
  }),
  unlikeAttendee: accountProcedure.input(attendee).mutation(({ ctx, input }) => {
    unlikeAttendee(ctx.world, { ...input, accountId: ctx.account._id });
    return { success: true };
  }),
  isAttendeeLikedByRequester: publicProcedure
    .input(attendee)
    .query(({ ctx, input }) => hasLiked(ctx.world, { ...input, accountId: ctx.account?._id })),
};
