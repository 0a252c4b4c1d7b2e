import { z } from 'zod';
import { accountProcedure, answersInput, objectId, router, sessionProcedure } from '../trpc';
import { approvalCounts, decideApprovals, pendingApprovals } from '../world/checkout/approvals';
import { eventById } from '../world/events';
import { answerTransfer } from '../world/orders/answerTransfer';
import { hasRefundRequest, requestRefund } from '../world/orders/refundRequests';
import { transferOf, transfersOfAccount } from '../world/orders/transfers';
import { demand } from '../world/rights';

const orderNumber = z.int().positive();
const transferStatus = z.enum(['pending', 'accepted', 'declined', 'cancelled']);

/** For the team members who may see and decide the event's requests. */
const approvalProcedure = sessionProcedure.input(z.object({ eventId: objectId })).use(({ ctx, input, next }) => {
  const event = eventById(ctx.world, input.eventId);
  demand(ctx.world, ctx.viewer, 'view_pending_orders', { event });
  return next({ ctx: { event } });
});

export const orderRouter = router({
  getPendingApprovals: approvalProcedure.query(({ ctx }) => ({
    pendingOrders: pendingApprovals(ctx.world, ctx.event),
  })),
  getApprovalStatuses: approvalProcedure.query(({ ctx }) => approvalCounts(ctx.world, ctx.event)),
  updatePendingApprovals: approvalProcedure
    .input(z.object({ updates: z.array(z.strictObject({ id: objectId, status: z.enum(['approved', 'denied']) })) }))
    .mutation(async ({ ctx, input }) => {
      await decideApprovals(ctx.world, ctx.event, input.updates);
      return { eventId: input.eventId };
    }),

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

  transfer: router({
    getTransferredOrders: accountProcedure
      .input(z.strictObject({ status: transferStatus, transferRole: z.enum(['receiver', 'sender']) }))
      .query(({ ctx, input }) => ({ transfers: transfersOfAccount(ctx.world, ctx.account, input) })),
    getTransferredOrder: sessionProcedure
      .input(
        z.strictObject({
          transferId: objectId,
          status: transferStatus,
          transferRole: z.enum(['receiver', 'organizer']),
        }),
      )
      .query(({ ctx, input }) => ({ transfer: transferOf(ctx.world, ctx.viewer, input) })),
    updateTransferredOrder: accountProcedure
      .input(
        z.strictObject({
          transferId: objectId,
          status: z.enum(['accepted', 'declined', 'cancelled']),
          checkoutResponses: answersInput.optional(),
        }),
      )
      .mutation(({ ctx, input }) => answerTransfer(ctx.world, ctx.account, input)),
  }),
});
