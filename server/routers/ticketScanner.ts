import { z } from 'zod';
import { publicProcedure, router } from '../trpc';
import { findScannerPin } from '../world/groups/scannerPins';

export const ticketScannerRouter = router({
  login: publicProcedure.input(z.strictObject({ pincode: z.string() })).mutation(({ ctx, input }) => {
    const { _id: id, sentTo, ...pin } = findScannerPin(ctx.world, input.pincode);
    return { id, ...pin, token: ctx.sessions.issue({ id, type: 'pin' }) };
  }),
});
