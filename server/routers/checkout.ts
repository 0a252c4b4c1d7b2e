import { z } from 'zod';
import { accountProcedure, objectId, router, sessionProcedure } from '../trpc';
import type { CartOrderResult, CheckoutSummary, PaymentIntentInfo } from '../world/checkout/answers';

const cart = z.strictObject({ cartId: objectId });

const ticketLine = z.strictObject({
  resourceId: objectId,
  quantity: z.int().min(1).max(10_000),
  resourceType: z.literal('ticket'),
});

const answer = z.object({
  fieldId: objectId,
  answer: z.string().max(5000, 'That answer is too long.').optional(),
  answers: z.array(z.string()).optional(),
  url: z.string().optional(),
});

const soon = (): never => {
  throw new Error('Not there yet');
};

export const checkoutRouter = router({
  createCart: accountProcedure
    .input(
      z.strictObject({
        items: z.array(ticketLine).min(1, 'Choose a ticket first.').max(100),
        eventId: objectId,
        affiliatePublicId: z.string().optional(),
        trackingLink: z.string().optional(),
        waitlistEntryId: objectId.optional(),
      }),
    )
    .mutation((): { cartId: string } => soon()),

  getCheckoutSummary: sessionProcedure.input(cart).query((): CheckoutSummary => soon()),

  updateCart: sessionProcedure
    .input(
      cart.extend({
        checkoutResponses: z.array(answer).max(200).optional(),
        promoCodeValue: z.string().max(200).optional(),
        affirmSelected: z.boolean().optional(),
      }),
    )
    .mutation((): { cartId: string; promoCodeIsValid: boolean } => soon()),

  updateCartWithPaymentIntent: sessionProcedure
    .input(cart.extend({ options: z.object({ manual_card_entry_payment_method_id: z.string() }).optional() }))
    .mutation((): PaymentIntentInfo => soon()),

  createFreeOrder: accountProcedure.input(cart).mutation((): { cartId: string } => soon()),

  getOrderByCartId: sessionProcedure.input(cart).query((): CartOrderResult => soon()),
});
