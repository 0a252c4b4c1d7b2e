import { OrgOrdersPage } from '@/features/org-orders/OrgOrdersPage';
import { scannerOrderUrlBuilder } from '@/shell/navigation/go/organizer';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';

/** The event's orders on top of the scanner: an order opened from here stays on top of it too. */
export function OrdersPageInScanStack() {
  const { groupId, eventId } = useEventGroupSearchParams();
  return <OrgOrdersPage buildOrderUrl={scannerOrderUrlBuilder(groupId, eventId)} />;
}
