import { z } from 'zod';
import { TRANSFER_TYPES } from '@/domain';
import { accountProcedure, objectId } from '../../trpc';
import { groupFinance, groupFinancials } from '../../world/finance/groupFinance';
import { createOnboardingLink } from '../../world/finance/onboarding';
import { addBankAccount, removePayoutMethod, setDefaultPayoutMethod } from '../../world/finance/payoutMethods';
import { transferBalance } from '../../world/finance/transferBalance';

const ofGroup = z.strictObject({ groupId: objectId });
const ofMethod = ofGroup.extend({ payoutMethodId: z.string().max(100) });

const ownPath = z
  .string()
  .max(200)
  .regex(/^(\/[\w-]+)+$/, 'The way back must be a path of this site.');

export const financeProcedures = {
  getGroupFinance: accountProcedure
    .input(ofGroup)
    .query(({ ctx, input }) => groupFinance(ctx.world, ctx.viewer, input.groupId)),

  getGroupForFinancials: accountProcedure
    .input(ofGroup)
    .query(({ ctx, input }) => groupFinancials(ctx.world, ctx.viewer, input.groupId)),

  createStripeOnboardingLink: accountProcedure
    .input(ofGroup.extend({ redirectUrl: ownPath }))
    .mutation(({ ctx, input }) => createOnboardingLink(ctx.world, ctx.viewer, input)),

  transferBalance: accountProcedure
    .input(
      ofGroup.extend({
        amount: z.number(),
        type: z.enum(TRANSFER_TYPES),
        requestId: z.string().min(1).max(100).optional(),
      }),
    )
    .mutation(({ ctx, input }) => ({ payoutId: transferBalance(ctx.world, ctx.viewer, input).id })),

  addPaymentMethod: accountProcedure
    .input(ofGroup.extend({ token: z.string().max(200), twoFactorCode: z.string().max(20) }))
    .mutation(async ({ ctx, input }) => {
      await addBankAccount(ctx.world, ctx.account, input);
      return { success: true };
    }),

  setDefaultPayoutMethod: accountProcedure.input(ofMethod).mutation(({ ctx, input }) => {
    setDefaultPayoutMethod(ctx.world, ctx.viewer, input);
    return { success: true };
  }),

  removePayoutMethod: accountProcedure.input(ofMethod).mutation(({ ctx, input }) => {
    removePayoutMethod(ctx.world, ctx.viewer, input);
    return { success: true };
  }),
};
