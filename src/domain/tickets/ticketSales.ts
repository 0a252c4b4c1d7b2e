import { isAfter, isBefore } from 'date-fns';
import { Decimal } from 'decimal.js';

type TicketPrice = {
  price: number;
  totalPrice?: number | null;
  sellInMultiples?: boolean | null;
  purchaseMin?: number | null;
};

type TicketSale = {
  quantityAvailable: number;
  purchaseMin?: number | null;
  closed?: boolean | null;
  disabled?: boolean | null;
  onSaleUtc?: string | null;
  endSaleUtc?: string | null;
};

type TicketStock = Pick<TicketSale, 'quantityAvailable' | 'purchaseMin' | 'closed'>;

/** Of a rest that is smaller than the smallest purchase nobody can buy any. */
export const ticketHasNothingLeft = ({ quantityAvailable, purchaseMin }: Omit<TicketStock, 'closed'>) =>
  quantityAvailable < (purchaseMin || 1);

const isGone = (ticket: TicketStock) => ticketHasNothingLeft(ticket) || !!ticket.closed;

/** What a ticket row shows. A pack is sold, and priced, as a whole. */
export function getTicketDisplayDetails({
  price,
  totalPrice,
  sellInMultiples,
  purchaseMin,
  showFeesInPrice,
  ...stock
}: TicketPrice & TicketStock & { showFeesInPrice?: boolean }) {
  const priceWithFees = totalPrice ?? price;
  const shownPrice = showFeesInPrice ? priceWithFees : price;
  const packSize = sellInMultiples && purchaseMin ? purchaseMin : undefined;
  return {
    ticketDisplayPrice: packSize ? new Decimal(shownPrice).times(packSize).toNumber() : shownPrice,
    isSoldOut: isGone({ ...stock, purchaseMin }),
    isTicketPack: packSize !== undefined,
    feeAmount: new Decimal(priceWithFees).minus(price).toNumber(),
  };
}

export function getTicketDisplayPriceSubtext(
  fee: number,
  currencySymbol: string,
  formatPrice = (amount: number, symbol: string) => symbol + new Decimal(amount).toFixed(2),
): string | undefined {
  return fee > 0 ? `incl. ${formatPrice(fee, currencySymbol)} fees` : undefined;
}

// The device's clock decides what is shown; the server checks the sale window itself.
export const ticketSaleStartsInFuture = ({ onSaleUtc }: TicketSale, now: Date): boolean =>
  !!onSaleUtc && isBefore(now, onSaleUtc);

export const ticketSaleHasEnded = ({ endSaleUtc }: TicketSale, now: Date): boolean =>
  !!endSaleUtc && isAfter(now, endSaleUtc);

export const ticketIsComingSoon = (ticket: TicketSale, now: Date): boolean =>
  !!ticket.disabled || ticketSaleStartsInFuture(ticket, now);

export const ticketIsSoldOut = (ticket: TicketSale, now: Date): boolean =>
  isGone(ticket) || ticketSaleHasEnded(ticket, now);

export const ticketMayBePurchased = (ticket: TicketSale, now: Date): boolean =>
  !ticketIsComingSoon(ticket, now) && !ticketIsSoldOut(ticket, now);

export const ticketHasWaitlistEnabled = (ticket: { waitlistMetadata?: { enabled?: boolean } | null }): boolean =>
  !!ticket.waitlistMetadata?.enabled;
