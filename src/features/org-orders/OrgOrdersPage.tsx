/*
 * Builds the organizer's orders page for one event: a permission gate around a set of tabs. The
 * gate renders OrdersTabs only through its function child, which then reads the ids from the route
 * and picks the tabs. The optional buildOrderUrl skips these layers and reaches the orders list by
 * context.
 */
import { createContext, useContext } from 'react';
import { TabbedPage } from '@/features/org-look/TabbedPage';
import { FullPageRequirePermissions } from '@/features/permissions/FullPageRequirePermissions';
import { useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import type { OrderUrlBuilder } from '@/shell/navigation/go/organizer';
import { useEventGroupSearchParams, useOrgOrdersPageSearchParams } from '@/shell/navigation/params/organizer';
import ApproveGuestsList from './approvals/ApproveGuestsList';
import { OrgOrdersList } from './list/OrgOrdersList';

// A tab takes no properties, and one that was made anew for each builder would lose its search and its place.
const OrderUrlContext = createContext<OrderUrlBuilder | undefined>(undefined);
/**
 * Without a builder on the page the context holds undefined, and the list gets just that.
 */
const OrdersTab = () => <OrgOrdersList buildOrderUrl={useContext(OrderUrlContext)} />;

/**
 * Both tab lists live outside the component, so a new render passes the same arrays and the same
 * tab components.
 */
const ordersOnly = [{ key: 'orders', header: 'Orders', TabComponent: OrdersTab }];
const withPending = [...ordersOnly, { key: 'pendingOrders', header: 'Pending', TabComponent: ApproveGuestsList }];

/** An event's orders, and the requests that wait to become one. */
export const OrgOrdersPage = ({ buildOrderUrl }: { buildOrderUrl?: OrderUrlBuilder }) => (
  <OrderUrlContext value={buildOrderUrl}>
    <FullPageRequirePermissions usePathParams requiredPermissions={['view_attendee']} ticketScannerOverride>
      {() => <OrdersTabs />}
    </FullPageRequirePermissions>
  </OrderUrlContext>
);

function OrdersTabs() {
  const { groupId, eventId } = useEventGroupSearchParams();
  const { showPending } = useOrgOrdersPageSearchParams();
  // Seeing orders and seeing pending requests are separate permissions; without the second the
  // Pending tab is left out.
  const { hasPermission: mayApprove } = useCheckPermissions(['view_pending_orders'], groupId, eventId);
  return (
    <TabbedPage tabs={mayApprove ? withPending : ordersOnly} initialTab={showPending ? 'pendingOrders' : 'orders'} />
  );
}
