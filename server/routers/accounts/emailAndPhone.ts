import { z } from 'zod';
import { formatPhoneNumber_Legacy, phoneNumberSchema } from '@/domain';
import { accountProcedure } from '../../trpc';
import {
  finishEmailChange,
  finishPhoneChange,
  startEmailChange,
  startPhoneChange,
} from '../../world/accounts/changeAddress';

const email = z.email('Invalid email format.').max(254, 'This e-mail address is too long.').toLowerCase();
const phone = phoneNumberSchema.transform((text) => formatPhoneNumber_Legacy(text, 'e164'));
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
