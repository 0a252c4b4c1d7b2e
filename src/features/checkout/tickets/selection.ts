import type { Control } from 'react-hook-form';
import { ticketMayBePurchased } from '@/domain/tickets/ticketSales';
import type { TicketGroup } from '@/features/event-data/useGetEventPageTickets';
import type { CartItemInput } from '../cart';

/** How many tickets of each type somebody wants, by the type's id. */
export type TicketQuantities = Record<string, number>;
export type TicketsControl = Control<TicketQuantities>;

/** What is chosen: only tickets that can still be had, so that the cart is what the total counts. */
export function chooseTickets(quantities: Partial<TicketQuantities>, groups: TicketGroup[], now: Date) {
  const items: CartItemInput[] = [];
  let price = 0;
  let quantity = 0;
  for (const ticket of groups.flatMap(({ tickets }) => tickets)) {
    const chosen = quantities[ticket.id] ?? 0;
    if (chosen === 0 || !ticketMayBePurchased(ticket, now)) continue;
    items.push({ resourceId: ticket.id, quantity: chosen, resourceType: 'ticket' });
    quantity += chosen;
    price += chosen * (ticket.totalPrice ?? ticket.price);
  }
  return { items, quantity, price };
}

/** The lowest price among the first tickets of all groups. */
export const minTicketPrice = (groups: TicketGroup[] = []) =>
  Math.min(...groups.flatMap(({ tickets }) => tickets.slice(0, 1)).map(({ price }) => price));
