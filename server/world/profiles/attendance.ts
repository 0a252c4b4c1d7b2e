import { hasEnded } from '../events/events';
import type { Event } from '../events/records';
import { isHeld } from '../guests/guests';
import type { Id } from '../ids';
import type { World } from '../world';

/** Every published event for which the person holds a ticket, the earliest first. */
export function eventsOfGuest(world: World, accountId: Id): Event[] {
  const orders = [...world.orders.values()].filter(
    (order) => order.accountId === accountId && !order.withdrawnAt && order.tickets.some(isHeld),
  );
  return [...new Set(orders.map(({ eventId }) => eventId))]
    .flatMap((eventId) => world.events.get(eventId) ?? [])
    .filter(({ status }) => status === 'live')
    .sort((a, b) => a.startUtc.localeCompare(b.startUtc));
}

export const countEventsAttended = (world: World, accountId: Id) =>
  eventsOfGuest(world, accountId).filter(hasEnded).length;

/** An event that a profile may name: one that anybody could have found. */
export const isPublicEvent = (event: Event) => event.displayOnThirdPartySites && !event.passwordEnabled;
