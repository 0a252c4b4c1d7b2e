import { z } from 'zod';
import { emailSchema, phoneNumberSchema } from '@/domain';
import { sessionProcedure } from '../../trpc';
import { inviteAccount } from '../../world/accounts/accounts';
import { Refusal } from '../../world/refusal';

const invitation = z
  .strictObject({
    email: emailSchema.optional(),
    phone: phoneNumberSchema.optional(),
    firstName: z.string().trim().max(50).optional(),
    lastName: z.string().trim().max(50).optional(),
    invitedFrom: z.enum(['doorSales', 'ticketTransfers']),
  })
  .refine(({ email, phone }) => email || phone, 'An e-mail address or a phone number is needed.');

export const invitationProcedures = {
  inviteAccount: sessionProcedure.input(invitation).mutation(({ ctx, input }) => {
    if (!ctx.account && input.invitedFrom !== 'doorSales') throw new Refusal('FORBIDDEN', 'This needs an account.');
    return { accountId: inviteAccount(ctx.world, input)._id };
  }),
};
