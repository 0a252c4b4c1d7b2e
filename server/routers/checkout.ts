import { z } from 'zod';
import {
  accountProcedure,
  answersInput,
  objectId,
  router,
  sellerProcedure,
  sessionProcedure,
  ticketLine,
} from '../trpc';
import { demandOpen, ownCart } from '../world/carts/carts';
import { saveAnswers } from '../world/carts/questions';
import { createCart } from '../world/checkout/createCart';
import { orderOfCart } from '../world/checkout/orderOfCart';
import { placeFreeOrder, setUpPayment } from '../world/checkout/pay';
import { applyPromoCode, checkoutSummary } from '../world/checkout/summary';
import { ownDoorCart } from '../world/door/doorCarts';
import { setUpDoorPayment } from '../world/door/doorPayment';
import { unlockedEvent } from '../world/guests/eventLocks';
import { Refusal } from '../world/refusal';

const cartInput = z.strictObject({ cartId: objectId });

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
    .mutation(async ({ ctx, input: { items, ...wish } }) => {
      unlockedEvent(ctx.world, wish.eventId, ctx.visitor);
      const lines = items.map(({ resourceId: ticketTypeId, quantity }) => ({ ticketTypeId, quantity }));
      const { _id: cartId } = await createCart(ctx.world, ctx.account, { ...wish, lines });
      return { cartId };
    }),

  getCheckoutSummary: sellerProcedure
    .input(cartInput)
    .query(({ ctx: { world, seller, account }, input: { cartId } }) =>
      checkoutSummary(world, ownDoorCart(world, seller, cartId) ?? ownCart(world, account, cartId)),
    ),

  updateCart: accountProcedure
    .input(
      cartInput.extend({
        checkoutResponses: answersInput.optional(),
        promoCodeValue: z.string().max(200).optional(),
        affirmSelected: z.boolean().optional(),
      }),
    )
    .mutation(({ ctx: { world, account }, input: { cartId, checkoutResponses, promoCodeValue, affirmSelected } }) => {
      const cart = ownCart(world, account, cartId);
      demandOpen(cart);
      if (checkoutResponses) saveAnswers(world, cart, checkoutResponses);
      if (affirmSelected !== undefined) cart.affirmSelected = affirmSelected;
      return { cartId, promoCodeIsValid: applyPromoCode(world, cart, promoCodeValue) };
    }),

  updateCartWithPaymentIntent: sellerProcedure
    .input(
      cartInput.extend({
        options: z.strictObject({ manual_card_entry_payment_method_id: z.string().min(1).max(255) }).optional(),
      }),
    )
    .mutation(({ ctx: { world, seller, account }, input: { cartId, options } }) => {
      const doorCart = ownDoorCart(world, seller, cartId);
      if (doorCart) return setUpDoorPayment(world, seller, doorCart, options?.manual_card_entry_payment_method_id);
      if (!account) throw new Refusal('FORBIDDEN', 'This needs an account.');
      return setUpPayment(world, account, ownCart(world, account, cartId));
    }),

  createFreeOrder: accountProcedure.input(cartInput).mutation(async ({ ctx, input: { cartId } }) => {
    await placeFreeOrder(ctx.world, ownCart(ctx.world, ctx.account, cartId));
    return { cartId };
  }),

  getOrderByCartId: sessionProcedure
    .input(cartInput)
    .query(({ ctx, input }) => orderOfCart(ctx.world, ctx.viewer, input.cartId)),
});
