import { Refusal } from '../refusal';
import type { Event, Fee } from './records';

export const toCents = (amount: number) => Math.round(amount * 100);
export const fromCents = (cents: number) => cents / 100;

/** Each fee on one ticket, in whole cents. Nothing is added to a free ticket. */
export function feesOnTicket(priceInCents: number, fees: Fee[]) {
  const exact = fees.map(({ percent, cents }) => (priceInCents > 0 ? (priceInCents * percent) / 100 + cents : 0));
  const rounded = exact.map(Math.round);
  // Half a cent is rounded down where that makes the total a multiple of 5 cents: otherwise no price gives $25.00.
  const half = exact.findIndex((cents) => cents % 1 === 0.5);
  const total = rounded.reduce((sum, cents) => sum + cents, priceInCents);
  if (half >= 0 && total % 5 === 1) rounded[half] -= 1;
  return fees.map(({ name, tooltipText }, index) => ({ name, tooltipText, cents: rounded[index] }));
}

const totalInCents = (priceInCents: number, fees: Fee[]) =>
  feesOnTicket(priceInCents, fees).reduce((sum, fee) => sum + fee.cents, priceInCents);

/** What the organizer asks and earns (raw and gross), and what the buyer pays (total). */
export function priceTicket(price: number, { fees }: Pick<Event, 'fees'>) {
  const raw = toCents(price);
  return { rawPrice: fromCents(raw), grossPrice: fromCents(raw), totalPrice: fromCents(totalInCents(raw, fees)) };
}

/** The highest price whose total stays within what the buyer shall pay. */
function priceFromTotal(totalPrice: number, { fees }: Pick<Event, 'fees'>) {
  const total = toCents(totalPrice);
  const percent = fees.reduce((sum, fee) => sum + fee.percent, 0);
  const fixed = fees.reduce((sum, fee) => sum + fee.cents, 0);
  let raw = Math.max(0, Math.ceil(((total - fixed) * 100) / (100 + percent)) + 1);
  while (raw > 0 && totalInCents(raw, fees) > total) raw -= 1;
  return fromCents(raw);
}

export const STANDARD_FEES: Fee[] = [
  { name: 'Service fee', percent: 10, cents: 20, tooltipText: 'Keeps the lights on at Vexo and the doors open.' },
];

type TypedPrice =
  | { type: 'rawPrice'; rawPrice: number }
  | { type: 'grossPrice'; grossPrice: number }
  | { type: 'totalPrice'; totalPrice: number };

/** All three prices from the one that the organizer typed. */
export function priceTicketFrom(typed: TypedPrice, event: Pick<Event, 'fees'> = { fees: STANDARD_FEES }) {
  if (typed.type === 'rawPrice') return priceTicket(typed.rawPrice, event);
  if (typed.type === 'grossPrice') return priceTicket(typed.grossPrice, event);
  const price = priceFromTotal(typed.totalPrice, event);
  // Without this refusal a ticket that shows a price in the editor would go on sale for free.
  if (typed.totalPrice > 0 && price === 0) throw new Refusal('BAD_REQUEST', 'That price does not cover the fees.');
  return priceTicket(price, event);
}
