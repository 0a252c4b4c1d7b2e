const OFFER = /(\d+(?:\.\d+)?)\s*(%?)/;

/**
 * The share of one order, in cents. An offer names a part of the tickets' price ("10% per order"), or an amount for
 * each order ("$5 per order") or each ticket ("$2 per ticket they purchase"). It is never more than was paid.
 */
export function shareOf(offer: string, { tickets, paid }: { tickets: number; paid: number }) {
  const [, number = '0', isPercent] = OFFER.exec(offer) ?? [];
  const times = offer.includes('order') ? 1 : tickets;
  return Math.min(Math.round(Number(number) * (isPercent ? paid / 100 : 100 * times)), paid);
}
