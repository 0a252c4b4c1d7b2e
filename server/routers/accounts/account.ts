import { z } from 'zod';
import { accountProcedure, sessionProcedure } from '../../trpc';
import { inviteAccount, ownAccount } from '../../world/accounts/accounts';
import { groupsOfAccount } from '../../world/groups/groups';

const invitation = z
  .strictObject({
    email: z.email().optional(),
    phone: z.string().optional(),
    firstName: z.string().optional(),
    lastName: z.string().optional(),
    invitedFrom: z.enum(['doorSales', 'ticketTransfers']),
  })
  .refine(({ email, phone }) => email || phone, 'An e-mail address or a phone number is needed.');

export const accountProcedures = {
  getAccount: accountProcedure.query(({ ctx }) => ({ account: ownAccount(ctx.account) })),
  getAllGroups: accountProcedure.query(({ ctx }) => ({ groups: groupsOfAccount(ctx.world, ctx.account) })),
  inviteAccount: sessionProcedure
    .input(invitation)
    .mutation(({ ctx, input }) => ({ accountId: inviteAccount(ctx.world, input)._id })),
};
