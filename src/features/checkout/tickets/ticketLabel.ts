import {
  getTicketDisplayDetails,
  getTicketDisplayPriceSubtext,
  ticketHasWaitlistEnabled,
  ticketIsComingSoon,
  ticketIsSoldOut,
} from '@/domain/tickets/ticketSales';
import type { TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import { formatPrice } from '@/shell/text/money';

type TicketState = 'for sale' | 'waitlist' | 'sold out' | 'coming soon';

type Situation = { hasWaitlists: boolean; now: Date };

export function ticketState(ticket: TicketOnSale, { hasWaitlists, now }: Situation): TicketState {
  if (ticketIsSoldOut(ticket, now)) {
    const isQueued = ticketHasWaitlistEnabled(ticket) || ticket.isCurrentUserInWaitlist;
    return hasWaitlists && isQueued ? 'waitlist' : 'sold out';
  }
  return ticketIsComingSoon(ticket, now) ? 'coming soon' : 'for sale';
}

/** What stands below a ticket's name: its price with all fees, or why it can't be had. */
export function ticketLabel(ticket: TicketOnSale, state: TicketState, currencySymbol: string) {
  if (state === 'sold out') return { label: 'Sold Out' };
  if (state === 'coming soon') return { label: 'Available Soon' };
  if (ticket.price === 0) return { label: 'Free' };
  const { ticketDisplayPrice, feeAmount, isTicketPack } = getTicketDisplayDetails({ ...ticket, showFeesInPrice: true });
  // The price is that of the whole pack, and so are its fees.
  const packSize = (isTicketPack && ticket.purchaseMin) || 1;
  return {
    label: formatPrice(ticketDisplayPrice, currencySymbol),
    fees: getTicketDisplayPriceSubtext(feeAmount * packSize, currencySymbol, formatPrice),
  };
}
