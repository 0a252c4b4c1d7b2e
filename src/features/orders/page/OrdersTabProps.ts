import type { ViewStyle } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';

/** What the screen gives to each of its pages. */
export interface OrdersTabProps {
  search: string;
  viewWidth: number;
  /** What the floating header covers. */
  topInset: number;
  /** Keeps a list's first row clear of the floating header. */
  listHeaderStyle: ViewStyle;
  onOpenOrder: (order: AccountOrder) => void;
  onOpenWaitlistEntry: (entry: WaitlistEntry) => void;
  refetchHasWaitlistEntries?: () => Promise<unknown>;
  refetchIncomingTransfers: () => Promise<unknown>;
}
