import { z } from 'zod';
import { accountProcedure, answersInput, objectId, router, sessionProcedure, ticketIdsInput } from '../trpc';
import { approvalCounts, decideApprovals, pendingApprovals } from '../world/checkout/approvals';
import { lookUpOrder } from '../world/door/lookup';
import { hasRefundRequest, requestRefund } from '../world/orders/refundRequests';
import { answerTransfer } from '../world/transfers/answerTransfer';
import { sendTickets } from '../world/transfers/sendTickets';
import { transferOf, transfersOfAccount } from '../world/transfers/transfers';
import { eventProcedure } from './eventProcedure';

const approvalProcedure = eventProcedure('view_pending_orders');
const orderNumber = z.int().positive();
const transferStatus = z.enum(['pending', 'accepted', 'declined', 'cancelled']);

export const orderRouter = router({
  getOrderAndAccountData: sessionProcedure
    .input(z.strictObject({ orderId: z.string(), eventId: objectId }))
    .query(({ ctx, input }) => lookUpOrder(ctx.world, ctx.viewer, input)),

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
    transferTickets: accountProcedure
      .input(
        z.strictObject({
          orderId: objectId,
          recipientAccountId: objectId,
          orderItems: ticketIdsInput.min(1, 'Choose a ticket first.'),
        }),
      )
      .mutation(({ ctx, input: { orderId, recipientAccountId: recipientId, orderItems: ticketIds } }) => ({
        transferId: sendTickets(ctx.world, ctx.account, { orderId, recipientId, ticketIds })._id,
      })),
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
