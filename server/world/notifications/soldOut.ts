import { holdingCarts } from '../carts/holdings';
import type { Cart } from '../carts/records';
import type { World } from '../world';
import { soldOutNotice } from './notices';
import { notifyTeam } from './notifications';

/** For a cart that has just become an order. Tickets in other carts are not sold yet: they may come back. */
export function notifyOfSellOuts(world: World, { eventId, lines, waitlistEntryId }: Cart) {
  const event = world.events.get(eventId);
  if (!event || waitlistEntryId) return; // an offer only passes on what was sold out before
  const held = holdingCarts(world, eventId).flatMap((cart) => cart.lines.map(({ ticketTypeId }) => ticketTypeId));
  for (const { ticketTypeId } of lines) {
    const ticket = world.ticketTypes.get(ticketTypeId);
    if (ticket?.quantityAvailable !== 0 || held.includes(ticketTypeId)) continue;
    notifyTeam(world, { event }, ['owner', 'admin'], soldOutNotice(event, ticket.name));
  }
}
