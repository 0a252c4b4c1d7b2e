/*
 * Holds the banners for both directions of a ticket transfer: where an order's tickets came from,
 * and where they went. Both use useAcceptedTransfer, which asks for the transfer in the
 * organizer's role and with status accepted, and sends no query for an empty id. One direction
 * reads fromOrderId from the answer, the other toOrderId, and onPress receives whichever was
 * found.
 */
import { pluralize } from '@/domain/text';
import { useGetTransferredOrder } from '@/features/order-data/ticketTransfers';
import { OverviewStatusBanner } from '@/features/org-look/OverviewStatusBanner';
import type { StaffOrder } from './useGetOrderAndAccountData';

type OnPress = (orderId: string) => void;

/** Leads to the order that these tickets came from. */
export function OrderTransferredCallout({ fromTransferId, onPress }: { fromTransferId: string; onPress: OnPress }) {
  const orderId = useAcceptedTransfer(fromTransferId)?.fromOrderId;
  // Covers loading and failure alike: the page shows no banner rather than one that leads nowhere.
  if (!orderId) return null;
  return (
    <OverviewStatusBanner onPress={() => onPress(orderId)}>
      This order was transferred from another account. Tap to view the original order.
    </OverviewStatusBanner>
  );
}

type SentProps = Pick<StaffOrder, 'transferredTickets'> & { onPress: OnPress };

/** One banner for each transfer that took tickets out of an order. */
export function TicketsSentCallout({ transferredTickets, onPress }: SentProps) {
  const transfers = new Map<string, { count: number; ticketName: string }>();
  // The count starts at 0 for a transfer not met before, so its first ticket makes it 1 and a
  // second makes it 2.
  for (const { sentToTransferDocId: id, name } of transferredTickets) {
    transfers.set(id, { count: (transfers.get(id)?.count ?? 0) + 1, ticketName: name });
  }
  return [...transfers].map(([id, sent]) => (
    <TicketTransferCallout key={id} sentToTransferDocId={id} {...sent} onPress={onPress} />
  ));
}

type CalloutProps = { sentToTransferDocId: string; count: number; ticketName: string; onPress: OnPress };

/**
 * Each transfer gets its own instance, and with it its own query, so one that fails to load hides
 * only its own banner.
 */
function TicketTransferCallout({ sentToTransferDocId, count, ticketName, onPress }: CalloutProps) {
  const orderId = useAcceptedTransfer(sentToTransferDocId)?.toOrderId;
  if (!orderId) return null;
  // Noun and verb both follow the count, as in "1 Balcony ticket was" and "2 Balcony tickets
  // were".
  const tickets = `${count} ${ticketName} ${pluralize('ticket', count)} ${pluralize('was', count, 'were')}`;
  return (
    <OverviewStatusBanner onPress={() => onPress(orderId)}>
      {`${tickets} sent to another account. Tap to view the order.`}
    </OverviewStatusBanner>
  );
}

/** An accepted transfer. Undefined while it loads, and when it can't be loaded. */
const useAcceptedTransfer = (transferId: string) =>
  useGetTransferredOrder({ transferId, transferRole: 'organizer', status: 'accepted' }, { enabled: !!transferId }).data
    ?.transfer;
