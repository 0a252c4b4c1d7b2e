import type { Account } from '../accounts/records';
import type { Event } from '../events/records';
import { sortedGuests } from '../guests/guests';
import type { Id } from '../ids';
import { notifyOfLike } from '../notifications/notifications';
import { Refusal } from '../refusal';
import type { World } from '../world';

const listedGuests = (world: World, event: Event, viewer?: Account) =>
  event.guestlistEnabled ? sortedGuests(world, event, viewer) : [];

export function guestlistPage(
  world: World,
  { event, viewer, cursor = 0, limit }: { event: Event; viewer?: Account; cursor?: number; limit: number },
) {
  const guests = listedGuests(world, event, viewer);
  const end = cursor + limit;
  return {
    guestlist: guests.slice(cursor, end).map(({ account, isFollowed }) => ({
      attendeeFirstName: account.firstName,
      attendeeLastName: account.lastName,
      attendeeAvi: account.avi,
      attendeeAccountId: account._id,
      eventId: event._id,
      isFollowedByViewer: isFollowed,
      likedByViewer: hasLiked(world, { accountId: viewer?._id, attendeeId: account._id, eventId: event._id }),
      accountProfile: { accountId: account._id, vexoVerified: account.vexoVerified },
    })),
    nextCursor: end < guests.length ? end : undefined,
  };
}

type Like = { accountId?: Id; attendeeId: Id; eventId: Id };

const findLike = (world: World, { accountId, attendeeId, eventId }: Like) =>
  world.attendeeLikes.findIndex(
    (like) => like.accountId === accountId && like.attendeeId === attendeeId && like.eventId === eventId,
  );

export const hasLiked = (world: World, like: Like) => findLike(world, like) >= 0;

/** Refuses for guests whom the viewer doesn't see on the list: any other answer would tell that they go. */
export function likeAttendee(world: World, event: Event, viewer: Account, attendeeId: Id) {
  if (!listedGuests(world, event, viewer).some(({ account }) => account._id === attendeeId)) {
    throw new Refusal('NOT_FOUND', 'This person is not on the list.');
  }
  const like = { accountId: viewer._id, attendeeId, eventId: event._id };
  if (!hasLiked(world, like)) world.attendeeLikes.push(like);
  notifyOfLike(world, viewer, event, attendeeId);
}

export function unlikeAttendee(world: World, like: Required<Like>) {
  const index = findLike(world, like);
  if (index >= 0) world.attendeeLikes.splice(index, 1);
}
