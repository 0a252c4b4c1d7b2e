import { z } from 'zod';
import { accountProcedure, objectId, publicProcedure, router } from '../trpc';
import { markAsRead, notificationsOf } from '../world/notifications/notifications';
import { registerPushTokens } from '../world/notifications/pushes';

const token = z.string().min(1).max(4096);

export const notificationsRouter = router({
  getNotifications: accountProcedure.query(({ ctx }) => notificationsOf(ctx.world, ctx.account._id)),
  updateNotificationsAsRead: accountProcedure
    .input(z.strictObject({ notificationIds: z.array(objectId).max(500) }))
    .mutation(({ ctx, input }) => {
      markAsRead(ctx.world, ctx.account._id, input.notificationIds);
      return null;
    }),
  updatePushNotificationToken: publicProcedure
    .input(z.strictObject({ expoToken: token, deviceToken: token }))
    .mutation(({ ctx: { world, viewer }, input }) => {
      const holder =
        viewer?.type === 'account' ? { holderId: viewer.account._id, loginId: viewer.claims.session } : undefined;
      registerPushTokens(world, input, holder);
      return null;
    }),
});
