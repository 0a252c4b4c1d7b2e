import { z } from 'zod';
import { accountProcedure, objectId, router } from '../trpc';
import { followGroup, unfollowGroup } from '../world/likes';

const group = z.strictObject({ groupId: objectId });

export const socialRouter = router({
  account: router({
    followGroup: accountProcedure.input(group).mutation(({ ctx, input }) => {
      followGroup(ctx.world, ctx.account._id, input.groupId);
      return { success: true };
    }),
    unfollowGroup: accountProcedure.input(group).mutation(({ ctx, input }) => {
      unfollowGroup(ctx.world, ctx.account._id, input.groupId);
      return { success: true };
    }),
  }),
});
