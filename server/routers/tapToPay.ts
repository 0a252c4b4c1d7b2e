/*
 * Connects door sales and the card reader in the app with the world's functions. Settings, reader
 * token and reader location go by the viewer of the session, while carts, orders and receipts go
 * by the seller that sellerProcedure supplies. A sale begins with a cart, for which the mixed
 * items are sorted into ticket lines and custom amounts. Afterwards an order can be linked to an
 * account along with details of the card, or a receipt sent for a payment that failed.
 */
import { z } from 'zod';
import { emailSchema, TapToPayStateArray } from '@/domain';
import { accountProcedure, objectId, router, sellerProcedure, sessionProcedure, ticketLine } from '../trpc';
import { createDoorCart } from '../world/door/doorCarts';
import {
  readerAccount,
  requestReaderSetup,
  setGroupTapToPayState,
  switchEventTapToPay,
} from '../world/door/inPersonPayments';
import { linkDoorOrder, sendFailureReceipt } from '../world/door/receipts';
import { toCents } from '../world/events/prices';

/**
 * Both reader calls take this shape and resolve it through readerAccount, so the same place leads
 * token and location to the same payment account. The event may be left out.
 */
const place = z.strictObject({ groupId: objectId, eventId: objectId.optional() });

/**
 * A free amount beside the tickets. The price arrives in currency units and passes through toCents
 * when the cart is made, so the minimum of 0.01 is one cent. The quantity borrows the limits of a
 * ticket line, so a change there applies here too.
 */
const coverChargeLine = z.strictObject({
  resourceType: z.literal('cover_charge'),
  quantity: ticketLine.shape.quantity,
  customPrice: z.number().min(0.01, 'Price must be above $0.').max(1e12),
  customName: z.string().max(50),
});

/** As short as on a card's chip, so that nobody's own words reach a receipt this way. */
const chipText = z
  .string()
  .max(32)
  .regex(/^[^\n\r]*$/)
  .optional();
/**
 * The whole object may be missing, and so may each field in it, but an unknown field is refused.
 */
const tapToPayReceiptInfo = z
  .strictObject({ account_type: chipText, application_preferred_name: chipText, aid: chipText })
  .optional();

/**
 * One object shared by several answers, so a procedure must not alter it.
 */
const success = { success: true };

export const tapToPayRouter = router({
  updateGroupTapToPayState: sessionProcedure
    .input(z.strictObject({ groupId: objectId, tapToPayState: z.enum(TapToPayStateArray) }))
    .mutation(({ ctx, input }) => {
      setGroupTapToPayState(ctx.world, ctx.viewer, input);
      return success;
    }),
  toggleEventTapToPayAbility: sessionProcedure
    .input(z.strictObject({ eventId: objectId, enabled: z.boolean() }))
    .mutation(({ ctx, input }) => {
      switchEventTapToPay(ctx.world, ctx.viewer, input);
      return success;
    }),
  alertAboutIntentToEnableForAndroid: accountProcedure
    .input(z.strictObject({ groupId: objectId }))
    .mutation(({ ctx, input }) => {
      requestReaderSetup(ctx.world, ctx.account, input.groupId);
      return success;
    }),

  getConnectionToken: sessionProcedure.input(place).query(async ({ ctx: { world, viewer }, input }) => ({
    connectionToken: await world.payments.readerToken(readerAccount(world, viewer, input)),
  })),
  getStripeLocationId: sessionProcedure.input(place).query(async ({ ctx: { world, viewer }, input }) => ({
    locationId: await world.payments.readerLocation(readerAccount(world, viewer, input)),
  })),

  createTapToPayCart: sellerProcedure
    .input(
      z.strictObject({
        eventId: objectId,
        items: z
          .array(z.discriminatedUnion('resourceType', [ticketLine, coverChargeLine]))
          .min(1, 'Choose a ticket first.')
          .max(100),
      }),
    )
    .mutation(async ({ ctx, input: { eventId, items } }) => {
      // Lines aren't merged: the same ticket type sent twice gives two lines.
      const lines = items
        .filter((item) => item.resourceType === 'ticket')
        .map(({ resourceId: ticketTypeId, quantity }) => ({ ticketTypeId, quantity }));
      // Runs of white space, line breaks included, shrink to one space and the ends are trimmed: '
      // Late   entry ' becomes 'Late entry'. A name of spaces alone ends up empty and gets the
      // fallback. The limit of 50 characters applies before this tidying.
      const customAmounts = items
        .filter((item) => item.resourceType === 'cover_charge')
        .map(({ customName, customPrice, quantity }) => ({
          name: customName.replace(/\s+/g, ' ').trim() || 'Custom Amount',
          unit: toCents(customPrice),
          quantity,
        }));
      // The schema demands at least one item, so the two lists can't both be empty, but one of
      // them can: a cover charge sold alone comes with no ticket lines.
      const { _id: cartId } = await createDoorCart(ctx.world, ctx.seller, { eventId, lines, customAmounts });
      return { cartId };
    }),

  updateTapToPayOrder: sellerProcedure
    .input(
      z.strictObject({
        orderId: objectId,
        eventId: objectId,
        updates: z.strictObject({ accountId: objectId, tapToPayReceiptInfo }),
      }),
    )
    .mutation(({ ctx, input: { updates, ...order } }) => {
      // Once updates is taken out, order holds orderId and eventId. The card is undefined when the
      // app sent no details.
      linkDoorOrder(ctx.world, ctx.seller, {
        ...order,
        accountId: updates.accountId,
        card: updates.tapToPayReceiptInfo,
      });
      return success;
    }),
  sendEmailReceipt: sellerProcedure
    .input(
      z.strictObject({
        email: emailSchema,
        receiptStyle: z.literal('error'),
        eventId: objectId,
        // The app's total isn't believed: the cart says what was paid.
        orderTotal: z.number(),
        currencySymbol: z.string(),
        tapToPayReceiptInfo,
      }),
    )
    .mutation(({ ctx, input: { email, eventId, tapToPayReceiptInfo: card } }) => {
      // The schema knows 'error' as the sole receiptStyle, so a receipt for a failed payment is
      // the one kind sent here.
      sendFailureReceipt(ctx.world, ctx.seller, { email, eventId, card });
      return success;
    }),
});
