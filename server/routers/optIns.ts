import { z } from 'zod';
import { accountProcedure, objectId, router } from '../trpc';
import { createGroupOptIn, optInsOf, updateOptIn } from '../world/opt-ins/optIns';

const choice = z.object({ smsOptIn: z.enum(['yes', 'no-application', 'no-subaccount']) });

// The app sends the whole record back; only the choice in it is read.
const groupRecord = z.object({ id: objectId, optInType: z.literal('group-sms'), optIns: choice });
const vexoRecord = z.object({
  id: objectId,
  optInType: z.literal('vexo-sms'),
  optIns: z.object({ marketing: choice.optional(), transactional: choice.optional() }),
});

export const optInsRouter = router({
  getAccountOptIns: accountProcedure
    .input(z.strictObject({ groupID: objectId.optional(), fields: z.array(z.enum(['optIns', 'group', 'account'])) }))
    .query(({ ctx, input }) => ({ data: optInsOf(ctx.world, ctx.account._id, input.groupID) })),
  createGroupOptIn: accountProcedure
    .input(z.strictObject({ groupId: objectId, smsOptIn: z.boolean() }))
    .mutation(({ ctx, input }) => {
      createGroupOptIn(ctx.world, { ...input, accountId: ctx.account._id });
      return { success: true };
    }),
  updateGroupOptIn: accountProcedure.input(groupRecord).mutation(({ ctx, input }) => {
    updateOptIn(ctx.world, ctx.account._id, input);
    return { success: true };
  }),
  updateAccountOptIn: accountProcedure.input(vexoRecord).mutation(({ ctx, input }) => {
    updateOptIn(ctx.world, ctx.account._id, input);
    return { success: true };
  }),
});
