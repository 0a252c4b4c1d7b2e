/*
 * Tells staff which tickets left an order by transfer, and leads to the orders that received them.
 * TicketsSentCallout groups the tickets by transfer id, and each group's TicketTransferCallout
 * looks up its own transfer and stays hidden until a receiving order is known.
 */
import { pluralize } from '@/domain/text';
import { OverviewStatusBanner } from '@/features/org-look/OverviewStatusBanner';
import { useAcceptedTransfer } from './callouts/useAcceptedTransfer';
import type { StaffOrder } from './useGetOrderAndAccountData';

type Props = Pick<StaffOrder, 'transferredTickets'> & { onPress: (orderId: string) => void };

/** One banner for each transfer that took tickets out of an order. */
export function TicketsSentCallout({ transferredTickets, onPress }: Props) {
  // Tickets with transfer ids a, a and b give counts of 2 and 1, hence two banners, in the order
  // in which the ids first occur.
  const transfers = new Map<string, { count: number; ticketName: string }>();
  for (const { sentToTransferDocId: id, name } of transferredTickets) {
    transfers.set(id, { count: (transfers.get(id)?.count ?? 0) + 1, ticketName: name });
  }
  return [...transfers].map(([id, sent]) => (
    <TicketTransferCallout key={id} sentToTransferDocId={id} {...sent} onPress={onPress} />
  ));
}

type CalloutProps = Pick<Props, 'onPress'> & { sentToTransferDocId: string; count: number; ticketName: string };

/**
 * A component of its own, since the lookup is a hook and can't be called in a loop of changing
 * length.
 */
function TicketTransferCallout({ sentToTransferDocId, count, ticketName, onPress }: CalloutProps) {
  const orderId = useAcceptedTransfer(sentToTransferDocId)?.toOrderId;
  if (!orderId) return null;
  const tickets = `${count} ${ticketName} ${pluralize('ticket', count)} ${pluralize('was', count, 'were')}`;
  return (
    <OverviewStatusBanner onPress={() => onPress(orderId)}>
      {`${tickets} sent to another account. Tap to view the order.`}
    </OverviewStatusBanner>
  );
}
