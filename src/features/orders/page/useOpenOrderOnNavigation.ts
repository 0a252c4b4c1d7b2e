import { useEffect, useEffectEvent, useRef } from 'react';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { LISTED_ORDERS, useGetPastOrders, useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { useAccountOrderSearchParams } from '@/shell/navigation/params/orders/useAccountOrderSearchParams';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';

/** Opens the order that the route names, once for each time that it is named. */
export function useOpenOrderOnNavigation(openOrder: (order: AccountOrder) => void) {
  const { isAndroid } = usePlatform();
  const { accountOrderId, eventId } = useAccountOrderSearchParams();
  const wanted = accountOrderId || eventId;
  const input = {
    orderIds: accountOrderId ? [accountOrderId] : undefined,
    eventIds: eventId ? [eventId] : undefined,
  };
  const { upcomingOrders = [] } = useGetUpcomingOrders(input, { enabled: !!wanted });
  const { pastOrders = [] } = useGetPastOrders(input, { enabled: !!wanted });
  // The tab's own list is there first, and also without a network.
  const { upcomingOrders: listed = [] } = useGetUpcomingOrders(LISTED_ORDERS);

  const found =
    wanted &&
    [...listed, ...upcomingOrders, ...pastOrders].find(
      (order) => order.id === accountOrderId || order.eventId === eventId,
    );
  const opened = useRef<string>(undefined);
  const open = useEffectEvent(openOrder);
  useEffect(() => {
    if (!wanted) opened.current = undefined;
    if (!found || isAndroid || opened.current === wanted) return;
    opened.current = wanted;
    open(found);
  }, [wanted, found, isAndroid]);
}
