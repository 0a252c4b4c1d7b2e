import { z } from 'zod';
import { accountProcedure, objectId, router, sessionProcedure } from '../trpc';
import type { TicketTransferView } from '../world/orders/accountOrder';

const orderNumber = z.int().positive();
const transferStatus = z.enum(['pending', 'accepted', 'declined', 'cancelled']);

const soon = (): never => {
  throw new Error('Not there yet');
};

export const orderRouter = router({
  refund: router({
    getRefundRequestStatus: accountProcedure
      .input(z.strictObject({ orderNumber }))
      .query((): { exists: boolean } => soon()),
    createRefundRequest: accountProcedure
      .input(z.strictObject({ orderNumber, reason: z.string().min(1), additionalNotes: z.string().optional() }))
      .mutation((): { success: boolean } => soon()),
  }),
  transfer: router({
    getTransferredOrders: accountProcedure
      .input(z.strictObject({ status: transferStatus, transferRole: z.enum(['receiver', 'sender']) }))
      .query((): { transfers: TicketTransferView[] } => soon()),
    getTransferredOrder: sessionProcedure
      .input(
        z.strictObject({
          transferId: objectId,
          status: transferStatus,
          transferRole: z.enum(['receiver', 'organizer']),
        }),
      )
      .query((): { transfer: TicketTransferView } => soon()),
  }),
});
