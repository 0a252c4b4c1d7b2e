import { z } from 'zod';
import { accountProcedure, router } from '../trpc';

export const notificationsRouter = router({
  updatePushNotificationToken: accountProcedure
    .input(z.strictObject({ expoToken: z.string(), deviceToken: z.string() }))
    .mutation(({ ctx, input }) => {
      // A device belongs to whoever signed in on it last.
      ctx.world.pushTokens = ctx.world.pushTokens.filter(({ deviceToken }) => deviceToken !== input.deviceToken);
      ctx.world.pushTokens.push({ ...input, holderId: ctx.account._id });
      return null;
    }),
});
