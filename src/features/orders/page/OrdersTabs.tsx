import { type ComponentType, createContext, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { PastOrders } from '../lists/PastOrders';
import { UpcomingOrders } from '../lists/UpcomingOrders';
import { WaitlistedTickets } from '../waitlist/WaitlistedTickets';

/** What the screen gives to each of its pages. */
export interface OrdersTabProps {
  search: string;
  viewWidth: number;
  /** What the floating header covers. */
  topInset: number;
  /** Keeps a list's first row clear of it. */
  listHeaderStyle: ViewStyle;
  onOpenOrder: (order: AccountOrder) => void;
  onOpenWaitlistEntry: (entry: WaitlistEntry) => void;
  refetchHasWaitlistEntries?: () => Promise<unknown>;
  refetchIncomingTransfers: () => Promise<unknown>;
}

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
