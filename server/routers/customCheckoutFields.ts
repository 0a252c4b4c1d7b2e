import { z } from 'zod';
import { accountProcedure, objectId, router } from '../trpc';

export const customCheckoutFieldsRouter = router({
  uploadCustomCheckoutFieldFile: accountProcedure
    .input(z.strictObject({ cartId: objectId, eventId: objectId, base64File: z.string(), fileName: z.string() }))
    .mutation((): string => {
      throw new Error('Not there yet');
    }),
});
