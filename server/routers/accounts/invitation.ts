import { z } from 'zod';
import { isValidPhoneNumber_Legacy } from '@/domain';
import { sessionProcedure } from '../../trpc';
import { inviteAccount } from '../../world/accounts/accounts';
import { Refusal } from '../../world/refusal';

const phoneNumber = z
  .string()
  .max(40)
  .transform((text) => text.replace(/[^\d+]/g, ''))
  .refine((phone) => isValidPhoneNumber_Legacy(phone), 'Please enter a valid mobile phone number.');

const invitation = z
  .strictObject({
    email: z.email().optional(),
    phone: phoneNumber.optional(),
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
