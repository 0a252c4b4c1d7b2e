import { z } from 'zod';
import { accountProcedure, router } from '../../trpc';
import { hasRefundRequest, requestRefund } from '../../world/orders/refundRequests';

const orderNumber = z.int().positive();

export const refundProcedures = {
  refund: router({
    getRefundRequestStatus: accountProcedure
      .input(z.strictObject({ orderNumber }))
      .query(({ ctx, input }) => ({ exists: hasRefundRequest(ctx.world, ctx.account, input.orderNumber) })),
    createRefundRequest: accountProcedure
      .input(
        z.strictObject({
          orderNumber,
          reason: z.string().min(1, 'Please choose a reason.').max(200),
          additionalNotes: z.string().max(5000).optional(),
        }),
      )
      .mutation(({ ctx, input }) => {
        requestRefund(ctx.world, ctx.account, input);
        return { success: true };
      }),
  }),
};
