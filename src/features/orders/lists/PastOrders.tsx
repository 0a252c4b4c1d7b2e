import { useGetPastOrders } from '@/features/order-data/useGetAccountOrders';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { PastOrdersList } from '../flyer-lists/PastOrdersList';
import { useHasNewOrderLook } from '../page/useHasNewOrderLook';
import { TimelineOrdersList } from '../timeline/TimelineOrdersList';
import { listPropsOf, type OrdersTabProps } from './listPropsOf';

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
