/*
 * Notes that a push message was opened, going by the message id alone and answering null.
 */
import { z } from 'zod';
import { publicProcedure } from '../../trpc';
import { trackPushOpen } from '../../world/notifications/pushes';

export const pushProcedures = {
  trackMobilePushOpen: publicProcedure.input(z.strictObject({ messageId: z.string() })).mutation(({ ctx, input }) => {
    trackPushOpen(ctx.world, input.messageId);
    return null;
  }),
};
