import { computeTicketIncrementValues } from '@/domain/tickets/ticketQuantity';
import { ticketMayBePurchased } from '@/domain/tickets/ticketSales';
import type { TicketGroup, TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import type { CartItemInput } from '../cart/records';
import type { TicketQuantities } from './records';

/** The bounds of a ticket's stepper. They count tickets, also for packs. */
export function quantityBounds(ticket: TicketOnSale) {
  const {
    increment,
    minValue = 0,
    maxValue = Infinity,
  } = computeTicketIncrementValues({ ...ticket, startingValue: 0 });
  const left = Math.min(maxValue, ticket.quantityAvailable);
  const wholePacks = left - (left % increment);
  return { increment, minValue, maxValue: wholePacks < minValue ? 0 : wholePacks };
}

/** What is chosen: only tickets that can still be had, so that the cart is what the total counts. */
export function chooseTickets(quantities: Partial<TicketQuantities>, groups: TicketGroup[] = []) {
  const items: CartItemInput[] = [];
  let price = 0;
  let quantity = 0;
  for (const ticket of groups.flatMap(({ tickets }) => tickets)) {
    const chosen = quantities[ticket.id] ?? 0;
    if (chosen === 0 || !ticketMayBePurchased(ticket)) continue;
    items.push({ resourceId: ticket.id, quantity: chosen, resourceType: 'ticket' });
    quantity += chosen;
    price += chosen * (ticket.totalPrice ?? ticket.price);
  }
  return { items, quantity, price };
}

/** Of the first ticket of each group. */
export const minTicketPrice = (groups: TicketGroup[] = []) =>
  Math.min(...groups.flatMap(({ tickets }) => tickets.slice(0, 1)).map(({ price }) => price));
