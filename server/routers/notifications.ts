import { z } from 'zod';
import { accountProcedure, publicProcedure, router } from '../trpc';
import { notificationsOf } from '../world/notifications/notifications';

export const notificationsRouter = router({
  getNotifications: accountProcedure.query(({ ctx }) => notificationsOf(ctx.world, ctx.account._id)),
  updatePushNotificationToken: publicProcedure
    .input(z.strictObject({ expoToken: z.string(), deviceToken: z.string() }))
    .mutation(({ ctx, input }) => {
      // A device belongs to whoever signed in on it last, and without an account to nobody.
      ctx.world.pushTokens = ctx.world.pushTokens.filter(({ deviceToken }) => deviceToken !== input.deviceToken);
      if (ctx.account) ctx.world.pushTokens.push({ ...input, holderId: ctx.account._id });
      return null;
    }),
});
