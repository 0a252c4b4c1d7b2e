import { type ComponentType, createContext, useContext } from 'react';
import { PastOrders } from '../lists/PastOrders';
import { UpcomingOrders } from '../lists/UpcomingOrders';
import { WaitlistedTickets } from '../waitlist/WaitlistedTickets';
import type { OrdersTabProps } from './OrdersTabProps';

export const OrdersTabContext = createContext<OrdersTabProps | null>(null);

/** The pager wants components that stay the same, so the props come through a context. */
const tab = (key: string, header: string, Page: ComponentType<OrdersTabProps>) => ({
  key,
  header,
  TabComponent: function OrdersTab() {
    const props = useContext(OrdersTabContext);
    return props && <Page {...props} />;
  },
});

export const upcomingTab = tab('upcoming', 'Upcoming', UpcomingOrders);
export const waitlistTab = tab('waitlist', 'Waitlist', WaitlistedTickets);
export const pastTab = tab('past', 'Past', PastOrders);
