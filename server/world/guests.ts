import { follows } from './follows';
import { now } from './instants';
import type { Account, Event, Guest, Id } from './records';
import { Refusal } from './refusal';
import type { World } from './world';

export const ticketsOf = (guest: Guest) => Object.values(guest.tickets).reduce((sum, count) => sum + count, 0);

export const guestsOf = (world: World, eventId: Id) =>
  world.guests.filter((guest) => guest.eventId === eventId && guest.status === 'going');

export const ticketsSold = (world: World, eventId: Id) =>
  guestsOf(world, eventId).reduce((sum, guest) => sum + ticketsOf(guest), 0);

export const guestAt = (world: World, eventId: Id, accountId?: Id) =>
  world.guests.find((guest) => guest.eventId === eventId && guest.accountId === accountId);

export const isGoing = (world: World, eventId: Id, accountId?: Id) =>
  guestAt(world, eventId, accountId)?.status === 'going';

/** Puts tickets into a person's name, or notes the request for them. Who is a guest already stays one meanwhile. */
export function addGuest(world: World, { eventId, accountId, status, tickets }: Omit<Guest, 'since'>) {
  const guest = guestAt(world, eventId, accountId);
  if (!guest) return void world.guests.push({ eventId, accountId, status, tickets: { ...tickets }, since: now() });
  if (guest.status === 'going' && status === 'requested') return;
  const merged = guest.status === 'going' ? { ...guest.tickets } : {};
  for (const [id, count] of Object.entries(tickets)) merged[id] = (merged[id] ?? 0) + count;
  Object.assign(guest, { status, tickets: merged });
}

/** Takes tickets out of a person's name. Who holds none is no guest any more. */
export function removeTickets(
  world: World,
  { eventId, accountId, tickets }: Pick<Guest, 'eventId' | 'accountId' | 'tickets'>,
) {
  const guest = guestAt(world, eventId, accountId);
  if (!guest) return;
  for (const [id, count] of Object.entries(tickets)) {
    const left = (guest.tickets[id] ?? 0) - count;
    if (left > 0) guest.tickets[id] = left;
    else delete guest.tickets[id];
  }
  if (ticketsOf(guest) === 0) world.guests.splice(world.guests.indexOf(guest), 1);
}

/** People the viewer follows come first, then those who came first. */
function sortedGuests(world: World, event: Event, viewer?: Account) {
  const guests = guestsOf(world, event._id).flatMap((guest) => {
    const account = world.accounts.get(guest.accountId);
    return account ? [{ account, isFollowed: follows(world, viewer?._id, account._id), since: guest.since }] : [];
  });
  return guests.sort((a, b) => Number(b.isFollowed) - Number(a.isFollowed) || a.since.localeCompare(b.since));
}

export const friendsGoing = (world: World, event: Event, viewer?: Account) =>
  sortedGuests(world, event, viewer).flatMap(({ account, isFollowed }) => (isFollowed ? [account] : []));

export function guestlistPage(
  world: World,
  { event, viewer, cursor = 0, limit }: { event: Event; viewer?: Account; cursor?: number; limit: number },
) {
  const guests = event.guestlistEnabled ? sortedGuests(world, event, viewer) : [];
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

export function likeAttendee(world: World, like: Required<Like>) {
  if (!isGoing(world, like.eventId, like.attendeeId)) throw new Refusal('NOT_FOUND', 'This person is not on the list.');
  if (!hasLiked(world, like)) world.attendeeLikes.push(like);
}

export function unlikeAttendee(world: World, like: Required<Like>) {
  const index = findLike(world, like);
  if (index >= 0) world.attendeeLikes.splice(index, 1);
}
