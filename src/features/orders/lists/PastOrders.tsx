import { useGetPastOrders } from '@/features/order-data/useGetAccountOrders';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import type { OrdersTabProps } from '../page/OrdersTabProps';
import { TimelineOrdersList } from '../timeline/TimelineOrdersList';
import { useHasNewOrderLook } from '../useHasNewOrderLook';
import { listPropsOf } from './listPropsOf';
import { PastOrdersList } from './old/PastOrdersList';

const plainCard = { solidBackgroundColorClassName: 'bg-primary-foreground', topRowBorder: true };

/** The last event first. */
export function PastOrders(tab: OrdersTabProps) {
  const { search, topInset, listHeaderStyle } = tab;
  const { pastOrders, ...orders } = useGetPastOrders({ search: useDebouncedValue(search), limit: 5 });
  const hasNewLook = useHasNewOrderLook();

  const list = { ...listPropsOf(orders, tab), orders: pastOrders };
  if (!hasNewLook) return <PastOrdersList {...list} listHeaderStyle={listHeaderStyle} />;
  return <TimelineOrdersList {...list} topInset={topInset} reverseChronological overridingOrderCardProps={plainCard} />;
}
