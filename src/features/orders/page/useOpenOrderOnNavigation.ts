import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { LISTED_ORDERS, useGetPastOrders, useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { useAccountOrderSearchParams } from '@/shell/navigation/params/orders';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';

/** Opens the order that the route names. The route then forgets it, so that a way back doesn't open it again. */
export function useOpenOrderOnNavigation(openOrder: (order: AccountOrder) => void) {
  const { isAndroid } = usePlatform();
  const isFocused = useIsFocused();
  const { resetOrdersUrlParams } = useNavigateToOrders();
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
  const [linked, setLinked] = useState<AccountOrder>();
  const open = useEffectEvent((order: AccountOrder) => {
    if (!isAndroid) openOrder(order);
    setLinked(order);
  });
  useEffect(() => {
    if (found && isFocused) open(found);
  }, [found, isFocused]);

  // A browser's history misses a change in the moment in which the page is reached, so this waits for the next render.
  const forgetLink = useEffectEvent(() => {
    resetOrdersUrlParams();
    setLinked(undefined);
  });
  useEffect(() => {
    if (linked) forgetLink();
  }, [linked]);
}
