/*
 * Shows a tappable banner on an order whose tickets came by transfer, and hands the source order's
 * id to onPress. The id comes from looking up the transfer by fromTransferId.
 */
import { OverviewStatusBanner } from '@/features/org-look/OverviewStatusBanner';
import { useAcceptedTransfer } from './callouts/useAcceptedTransfer';

type Props = { fromTransferId: string; onPress: (orderId: string) => void };

/** Leads to the order that these tickets came from. */
export function OrderTransferredCallout({ fromTransferId, onPress }: Props) {
  const orderId = useAcceptedTransfer(fromTransferId)?.fromOrderId;
  // Without a source order id there is nothing to open, so no banner is drawn.
  if (!orderId) return null;
  return (
    <OverviewStatusBanner onPress={() => onPress(orderId)}>
      This order was transferred from another account. Tap to view the original order.
    </OverviewStatusBanner>
  );
}
