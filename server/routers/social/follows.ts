/*
 * Lets the session's account follow and unfollow accounts and groups. The acting id comes from the
 * context, and the app names the other side alone. The calls sit in a nested router called
 * account, so spreading this object into socialRouter keeps them under that name.
 */
import { z } from 'zod';
import { accountProcedure, objectId, router } from '../../trpc';
import { followAccounts, unfollowAccount } from '../../world/accounts/follows';
import { followGroup, unfollowGroup } from '../../world/groups/groups';

/**
 * Shared by following and unfollowing, so that both take the same input.
 */
const group = z.strictObject({ groupId: objectId });

export const followProcedures = {
  account: router({
    followAccount: accountProcedure
      .input(z.strictObject({ accountId: z.union([objectId, z.array(objectId)]) }))
      .mutation(({ ctx, input }) => {
        // A single id is wrapped and a list is flattened by one level, so followAccounts gets a
        // plain array either way.
        followAccounts(ctx.world, ctx.account._id, [input.accountId].flat());
        return { success: true };
      }),
    unfollowAccount: accountProcedure.input(z.strictObject({ accountId: objectId })).mutation(({ ctx, input }) => {
      unfollowAccount(ctx.world, ctx.account._id, input.accountId);
      return { success: true };
    }),
    followGroup: accountProcedure.input(group).mutation(({ ctx, input }) => {
      followGroup(ctx.world, ctx.account._id, input.groupId);
      return { success: true };
    }),
    unfollowGroup: accountProcedure.input(group).mutation(({ ctx, input }) => {
      unfollowGroup(ctx.world, ctx.account._id, input.groupId);
      return { success: true };
    }),
  }),
};
