import { z } from 'zod';
import { accountProcedure, objectId, pagedInput, router, sessionProcedure } from '../trpc';
import { groupsOfAccount, inviteAccount, ownAccount } from '../world/accounts';
import type { AccountOrdersPage } from '../world/orders/accountOrder';

const invitation = z
  .strictObject({
    email: z.email().optional(),
    phone: z.string().optional(),
    firstName: z.string().optional(),
    lastName: z.string().optional(),
    invitedFrom: z.enum(['doorSales', 'ticketTransfers']),
  })
  .refine(({ email, phone }) => email || phone, 'An e-mail address or a phone number is needed.');

const soon = (): never => {
  throw new Error('Not there yet');
};

export const accountsRouter = router({
  getAccount: accountProcedure.query(({ ctx }) => ({ account: ownAccount(ctx.account) })),
  getAllGroups: accountProcedure.query(({ ctx }) => ({ groups: groupsOfAccount(ctx.world, ctx.account) })),
  inviteAccount: sessionProcedure
    .input(invitation)
    .mutation(({ ctx, input }) => ({ accountId: inviteAccount(ctx.world, input)._id })),

  getAccountOrders: accountProcedure
    .input(
      pagedInput({
        limit: z.int().min(1).max(100),
        cursor: z.string().nullish(),
        period: z.enum(['upcoming', 'past']).optional(),
        search: z.string().max(200).optional(),
        eventIds: z.array(objectId).optional(),
        orderIds: z.array(objectId).optional(),
      }),
    )
    .query((): AccountOrdersPage => soon()),
  getAppleWalletPass: accountProcedure.input(z.strictObject({ orderId: objectId })).mutation((): string => soon()),
  getPaymentPlanLink: accountProcedure.mutation((): string => soon()),
});
