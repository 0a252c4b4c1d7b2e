import { z } from 'zod';
import { accountProcedure, objectId, router } from '../trpc';
import { storeCheckoutFile } from '../world/checkout/files';

export const customCheckoutFieldsRouter = router({
  uploadCustomCheckoutFieldFile: accountProcedure
    .input(z.strictObject({ cartId: objectId, eventId: objectId, base64File: z.string(), fileName: z.string() }))
    .mutation(({ ctx, input }) => storeCheckoutFile(ctx.world, ctx.account, input)),
});
