import { demandOpen } from '../carts/carts';
import { findPromoCode, paymentMethods, priceCart } from '../carts/price';
import { questionsWithAnswers } from '../carts/questions';
import type { Cart, CartPrice, CheckoutAnswer } from '../carts/records';
import { fromCents } from '../events/prices';
import type { Id } from '../ids';
import type { World } from '../world';
import { isComplete, needsApproval } from './settle';

/** What the buyer sees before paying. The total is remembered: no other one is charged. */
export function checkoutSummary(world: World, cart: Cart): CheckoutSummary {
  const price = currentPrice(world, cart);
  cart.shownTotal = price.total;
  const questions = questionsWithAnswers(world, cart);
  return {
    cartInfo: {
      items: price.lines.map(({ quantity, name, sum }) => ({
        quantity,
        descriptor: name,
        totalRawPrice: fromCents(sum),
      })),
      currency: price.currency,
      feeBreakdown: price.fees.map(({ sum, ...fee }) => ({ ...fee, totalFee: fromCents(sum) })),
      salesTax: fromCents(price.salesTax),
      total: fromCents(price.total),
      stripeTotal: price.total,
      paymentMethodTypes: paymentMethods(world, cart, price),
      affirmSelected: cart.affirmSelected,
      approvalRequired: needsApproval(world, cart),
    },
    promoCodeInfo: world.promoCodes.some(({ eventId }) => eventId === cart.eventId)
      ? { validCode: !!price.promoCode, discount: fromCents(price.discount) }
      : undefined,
    checkoutFieldsAndResponses: questions.length ? questions : undefined,
    isCheckedOut: isComplete(cart),
    waitlistEntryId: cart.waitlistEntryId ?? '',
  };
}

/** The priced cart. Amounts are in the currency's main unit, `stripeTotal` alone is in its smallest. */
type CheckoutSummary = {
  cartInfo: {
    items: { quantity: number; descriptor: string; totalRawPrice: number }[];
    currency?: string;
    feeBreakdown: { name: string; totalFee: number; tooltipText?: string }[];
    salesTax: number;
    total: number;
    stripeTotal: number;
    paymentMethodTypes: string[];
    affirmSelected: boolean;
    approvalRequired: boolean;
  };
  /** Absent when the event has no codes. */
  promoCodeInfo?: { validCode: boolean; discount?: number };
  checkoutFieldsAndResponses?: CheckoutAnswer[];
  /** The cart has become an order or a request: its receipt tells the rest. */
  isCheckedOut?: boolean;
  /** The offer that the cart takes up: empty for one that takes up none. */
  waitlistEntryId?: Id;
};

/** A cart that is checked out keeps the price that was agreed on. */
function currentPrice(world: World, cart: Cart): CartPrice {
  if (isComplete(cart)) return cart.prices[0];
  demandOpen(cart);
  return priceCart(world, cart);
}

/** Keeps the code when it holds. One that doesn't changes nothing. Says whether any code applies now. */
export function applyPromoCode(world: World, cart: Cart, typed?: string): boolean {
  const promo = typed === undefined ? undefined : findPromoCode(world, cart, typed);
  if (promo) cart.promoCode = promo.code;
  return !!findPromoCode(world, cart, cart.promoCode);
}
