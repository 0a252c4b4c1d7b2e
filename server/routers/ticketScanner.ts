/*
 * Trades a pincode for a session token of type 'pin' and the details of that pin.
 */
import { z } from 'zod';
import { publicProcedure, router } from '../trpc';
import { tryPin } from '../world/door/pins';

export const ticketScannerRouter = router({
  login: publicProcedure.input(z.strictObject({ pincode: z.string() })).mutation(({ ctx, input }) => {
    // Picks sentTo out so that it stays on the server while the other fields go to the device.
    const { _id: id, sentTo, ...pin } = tryPin(ctx.world, input.pincode, ctx.deviceId);
    return { id, ...pin, token: ctx.sessions.issue({ id, type: 'pin' }) };
  }),
});
