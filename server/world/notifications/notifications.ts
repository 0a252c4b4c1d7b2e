import { NotificationType, newObjectId, ticketHasNothingLeft } from '@/domain';
import type { Account } from '../accounts/records';
import { holdingCarts } from '../carts/holdings';
import type { Cart } from '../carts/records';
import type { Event } from '../events/records';
import type { MembershipRole } from '../groups/records';
import { roleIn, type Target } from '../groups/rights';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';
import { followNotice, likeNotice, soldOutNotice } from './notices';
import type { InAppNotification, Notice } from './records';

/** A person's notifications, the newest first. */
export function notificationsOf(world: World, ownerId: Id) {
  const own = world.notifications
    .flatMap(({ accountId, ...notification }) => (accountId === ownerId ? notification : []))
    .reverse()
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
  return { seen: own.filter(({ readAt }) => readAt), unseen: own.filter(({ readAt }) => !readAt) };
}

/** Ids of other people's notifications are passed over, as are those that are gone by now. */
export function markAsRead(world: World, ownerId: Id, notificationIds: Id[]) {
  for (const notification of world.notifications) {
    if (notification.accountId === ownerId && notificationIds.includes(notification._id)) notification.readAt ??= now();
  }
}

function notify(world: World, accountId: Id, notice: Notice) {
  world.notifications.push({ ...notice, _id: newObjectId(), accountId, createdAt: now() });
}

export function notifyTeam(world: World, target: Target, roles: MembershipRole[], notice: Notice) {
  for (const accountId of new Set(world.memberships.map((membership) => membership.accountId))) {
    const role = roleIn(world, accountId, target);
    if (role && roles.includes(role)) notify(world, accountId, notice);
  }
}

/** A new follow takes the place of the same person's earlier one, so that nobody can fill another's list. */
export function notifyOfFollow(world: World, follower: Account, followedId: Id) {
  const isEarlier = (known: InAppNotification) =>
    known.accountId === followedId &&
    known.type === NotificationType.FOLLOWED_BY_USER &&
    known.followerId === follower._id;
  world.notifications = world.notifications.filter((known) => !isEarlier(known));
  notify(world, followedId, followNotice(follower));
}

/** Tells of a like once for each liker and event, however often the like comes and goes. */
export function notifyOfLike(world: World, liker: Account, event: Event, likedId: Id) {
  const isKnown = world.notifications.some(
    (known) =>
      known.accountId === likedId &&
      known.type === NotificationType.LIKED_NOTIFICATION &&
      known.likerId === liker._id &&
      known.eventId === event._id,
  );
  if (!isKnown && likedId !== liker._id) notify(world, likedId, likeNotice(liker, event));
}

/** For a cart that has just become an order. Tickets in other carts are not sold yet: they may come back. */
export function notifyOfSellOuts(world: World, { eventId, lines, waitlistEntryId }: Cart) {
  const event = world.events.get(eventId);
  if (!event || waitlistEntryId) return; // an offer only passes on what was sold out before
  const held = holdingCarts(world, eventId).flatMap((cart) => cart.lines.map(({ ticketTypeId }) => ticketTypeId));
  for (const { ticketTypeId } of lines) {
    const ticket = world.ticketTypes.get(ticketTypeId);
    if (!ticket || !ticketHasNothingLeft(ticket) || held.includes(ticketTypeId)) continue;
    notifyTeam(world, { event }, ['owner', 'admin'], soldOutNotice(event, ticket.name));
  }
}
