import { z } from 'zod';
import { accountProcedure, objectId, pagedInput, router, sessionProcedure } from '../trpc';
import { groupsOfAccount, inviteAccount, ownAccount } from '../world/accounts';
import { accountOrders } from '../world/orders/accountOrders';
import { paymentPlanAddress, walletPassAddress } from '../world/orders/links';

const invitation = z
  .strictObject({
    email: z.email().optional(),
    phone: z.string().optional(),
    firstName: z.string().optional(),
    lastName: z.string().optional(),
    invitedFrom: z.enum(['doorSales', 'ticketTransfers']),
  })
  .refine(({ email, phone }) => email || phone, 'An e-mail address or a phone number is needed.');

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
    .query(({ ctx, input }) => accountOrders(ctx.world, ctx.account, input)),
  getAppleWalletPass: accountProcedure
    .input(z.strictObject({ orderId: objectId }))
    .mutation(({ ctx, input }) => walletPassAddress(ctx.world, ctx.account, input.orderId)),
  getPaymentPlanLink: accountProcedure.mutation(({ ctx }) => paymentPlanAddress(ctx.world, ctx.account)),
});
