import { z } from 'zod';
import { accountProcedure, objectId, router } from '../trpc';
import { storeCheckoutFile } from '../world/checkout/storeCheckoutFile';
import { addressOfAnswerFile } from '../world/organizer/answerFiles';
import { eventProcedure } from './eventProcedure';

export const customCheckoutFieldsRouter = router({
  uploadCustomCheckoutFieldFile: accountProcedure
    .input(z.strictObject({ cartId: objectId, eventId: objectId, base64File: z.string(), fileName: z.string() }))
    .mutation(({ ctx, input }) => storeCheckoutFile(ctx.world, ctx.account, input)),
  downloadCustomCheckoutFieldFileV2: eventProcedure('access_attendee_files')
    .input(z.object({ key: z.string() }))
    .mutation(({ ctx, input }) => addressOfAnswerFile(ctx.world, ctx.event, input.key)),
});
