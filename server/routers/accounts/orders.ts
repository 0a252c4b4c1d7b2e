import { z } from 'zod';
import { accountProcedure, objectId, pagedInput } from '../../trpc';
import { accountOrders, paymentPlanAddress, walletPassAddress } from '../../world/orders/accountOrders';

export const orderProcedures = {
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
};
