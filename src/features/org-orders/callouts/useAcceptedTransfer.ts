import { useGetTransferredOrder } from '@/features/order-data/ticketTransfers';

/** An accepted transfer. Undefined while it loads, and when it can't be loaded. */
export const useAcceptedTransfer = (transferId: string) =>
  useGetTransferredOrder({ transferId, transferRole: 'organizer', status: 'accepted' }, { enabled: !!transferId }).data
    ?.transfer;
