import { z } from 'zod';
import { settleOpenCarts } from '../../world/checkout/abandonedCarts';
import { everyMinute } from '../../world/everyMinute';
import { post, type Route } from '../site';

const clientSecret = z.string();

/** The payment sheet of browsers, and of phones without a provider's key. Whoever reaches it can mark a cart as paid. */
export const paymentSheetRoutes: Route[] = [
  post('/stand-ins/payments/read', async ({ request, site }) => {
    const input = z.strictObject({ clientSecret }).parse(await request.json());
    return Response.json(site.world.standInPayments.sheet.read(input.clientSecret));
  }),
  post('/stand-ins/payments/confirm', async ({ request, site }) => {
    const input = z
      .strictObject({ clientSecret, outcome: z.enum(['pay', 'decline', 'pay and lose the answer', 'cancel']) })
      .parse(await request.json());
    const answer = site.world.standInPayments.sheet.confirm(input.clientSecret, input.outcome);
    await settleOpenCarts(site.world); // as a provider tells a shop that something was paid
    return Response.json(answer);
  }),
  // Changes how long things take, and ends at once what has run out by now.
  post('/dev/checkout', async ({ request, site }) => {
    const settings = z
      .strictObject({
        holdSeconds: z.number().min(0),
        secondsUntilOrderAppears: z.number().min(0),
        nextOrderFails: z.boolean(),
        offerMinutes: z.number().min(0).max(10_000),
      })
      .partial()
      .parse(await request.json());
    Object.assign(site.world.checkoutSettings, settings);
    await everyMinute(site.world);
    return Response.json(site.world.checkoutSettings);
  }),
];
