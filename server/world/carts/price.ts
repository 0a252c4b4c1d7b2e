import { COVER_CHARGE_TICKET_TYPE_ID_STRING, getCurrencySymbol, isAffirmEligible, readCode } from '@/domain';
import { eventById } from '../events/events';
import { feesOnTicket, fromCents, toCents } from '../events/prices';
import { ticketTypeOf } from '../events/ticketTypes';
import { groupById } from '../groups/groups';
import { now } from '../instants';
import type { World } from '../world';
import type { Cart, CartPrice, CartStatus, PromoCode } from './records';

const sumOf = (parts: { sum: number }[]) => parts.reduce((total, { sum }) => total + sum, 0);

/** What the cart costs now. */
export function priceCart(world: World, cart: Cart): CartPrice {
  const event = eventById(world, cart.eventId);
  const { currency } = groupById(world, event.groupId);
  const ticketLines = cart.lines.map((line) => {
    const ticket = ticketTypeOf(world, { ...line, eventId: cart.eventId });
    const unit = toCents(ticket.price);
    return { ...line, name: ticket.name, unit, sum: unit * line.quantity };
  });
  const customLines = (cart.door?.customAmounts ?? []).map((amount) => ({
    ...amount,
    ticketTypeId: COVER_CHARGE_TICKET_TYPE_ID_STRING,
    sum: amount.unit * amount.quantity,
  }));
  const lines = [...ticketLines, ...customLines];
  const tickets = sumOf(lines);
  const code = findPromoCode(world, cart, cart.promoCode);
  const discount = Math.round((tickets * (code?.percentOff ?? 0)) / 100);

  // No fees are added to tickets that a code makes free.
  const fees = discount < tickets ? sumFees(lines, event.fees) : [];
  const salesTax = Math.round(((tickets - discount) * event.salesTaxPercent) / 100);
  const total = tickets + sumOf(fees) + salesTax - discount;
  // A total too small to be charged is waived.
  const isWaived = total < world.payments.minimumCharge(currency);
  return {
    currency,
    lines,
    fees,
    salesTax,
    discount: isWaived ? discount + total : discount,
    promoCode: code?.code,
    total: isWaived ? 0 : total,
  };
}

function sumFees(lines: CartPrice['lines'], rules: Parameters<typeof feesOnTicket>[1]) {
  const perLine = lines.map(({ unit, quantity }) =>
    feesOnTicket(unit, rules).map(({ cents, ...fee }) => ({ ...fee, sum: cents * quantity })),
  );
  return rules
    .map((_, index) => ({ ...perLine[0][index], sum: sumOf(perLine.map((fees) => fees[index])) }))
    .filter(({ sum }) => sum > 0);
}

const USING: CartStatus[] = ['open', 'closing', 'requested', 'ordered'];

/** A cart counts as a use of its code until it closes, and of an earlier code while it could be paid at that price. */
const holdsCode = ({ promoCode, prices, status }: Cart, code: string) =>
  USING.includes(status) && (promoCode === code || prices.some((price) => price.promoCode === code));

const usesByOthers = (world: World, cart: Cart, { eventId, code }: PromoCode) =>
  [...world.carts.values()].filter((other) => other !== cart && other.eventId === eventId && holdsCode(other, code))
    .length;

/** The code as people type it, if it holds for this cart. */
export function findPromoCode(world: World, cart: Cart, typed = ''): PromoCode | undefined {
  const wanted = readCode(typed).toUpperCase();
  return world.promoCodes.find(
    (promo) =>
      promo.eventId === cart.eventId &&
      promo.code === wanted &&
      !(promo.expiresAt && promo.expiresAt <= now()) &&
      usesByOthers(world, cart, promo) < (promo.maxUses ?? Number.POSITIVE_INFINITY),
  );
}

/** Payment methods that settle at once: nobody may hold tickets for days without having paid. */
export function paymentMethods(world: World, cart: Cart, { total: amount, currency }: CartPrice) {
  const { affirmEnabled: isAffirmFeatureEnabled } = eventById(world, cart.eventId);
  return isAffirmEligible({ isAffirmFeatureEnabled, amount, currency }) ? ['card', 'affirm'] : ['card'];
}

export const formatCents = (cents: number, currency: string) =>
  `${getCurrencySymbol(currency)}${fromCents(cents).toFixed(2)}`;
