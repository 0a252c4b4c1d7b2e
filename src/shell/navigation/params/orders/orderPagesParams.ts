import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';

export const ReturnTicketsParamsSchema = z.object({ orderId: z.string() });
export const orderTransfersParams = z.object({
  orderId: z.string(),
  statusFilter: z.enum(['pending', 'cancelled', 'accepted', 'declined']).optional(),
});
export const viewTransferParams = z.object({ orderId: z.string(), transferId: z.string() });

const readReturn = readStrictly(ReturnTicketsParamsSchema, 'Invalid return parameters');
const readTransfers = readStrictly(orderTransfersParams, 'Invalid transfer list parameters');
const readTransfer = readStrictly(viewTransferParams, 'Invalid transfer parameters');

export const useReturnTicketsParams = () => useRouteParams(readReturn);
export const useOrderTransfersParams = () => useRouteParams(readTransfers);
export const useViewTransferParams = () => useRouteParams(readTransfer);
