import { z } from 'zod';
import { accountProcedure, answersInput, objectId, router, sessionProcedure, ticketIdsInput } from '../../trpc';
import { answerTransfer } from '../../world/transfers/answerTransfer';
import { sendTickets } from '../../world/transfers/sendTickets';
import { transferOf, transfersOfAccount } from '../../world/transfers/transfers';

const transferStatus = z.enum(['pending', 'accepted', 'declined', 'cancelled']);

export const transferProcedures = {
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
};
