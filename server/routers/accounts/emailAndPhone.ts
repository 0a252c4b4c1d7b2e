import { z } from 'zod';
import { phoneNumberSchema as phone, readEmail } from '@/domain';
import { accountProcedure } from '../../trpc';
import {
  finishEmailChange,
  finishPhoneChange,
  startEmailChange,
  startPhoneChange,
} from '../../world/accounts/changeAddress';

const email = readEmail('Invalid email format.');
const code = z.string().max(20);

export const emailAndPhoneProcedures = {
  updateEmail: accountProcedure.input(z.strictObject({ email })).mutation(({ ctx, input }) => {
    startEmailChange(ctx.world, ctx.account, input.email);
    return { success: true };
  }),

  verifyUpdateEmail: accountProcedure.input(z.strictObject({ email, token: code })).mutation(({ ctx, input }) => {
    finishEmailChange(ctx.world, ctx.account, input);
    return { updatedEmail: input.email };
  }),

  updatePhone: accountProcedure.input(z.strictObject({ phone })).mutation(({ ctx, input }) => {
    startPhoneChange(ctx.world, ctx.account, input.phone);
    return { success: true };
  }),

  verifyUpdatePhone: accountProcedure
    .input(z.strictObject({ phone, token: code, twoFactorCode: code.optional() }))
    .mutation(({ ctx, input }) => {
      finishPhoneChange(ctx.world, ctx.account, input);
      return { updatedPhone: input.phone };
    }),
};
