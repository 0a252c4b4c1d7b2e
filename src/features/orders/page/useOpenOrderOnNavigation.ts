import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { LISTED_ORDERS, useGetPastOrders, useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { happened } from '@/services/api/happened';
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
  const upcoming = useGetUpcomingOrders(input, { enabled: !!wanted });
  const past = useGetPastOrders(input, { enabled: !!wanted });
  // The tab's own list is there first, and also without a network.
  const { upcomingOrders: listed = [] } = useGetUpcomingOrders(LISTED_ORDERS);

  const orders = [...listed, ...(upcoming.upcomingOrders ?? []), ...(past.pastOrders ?? [])];
  const ofEvent = orders.filter((order) => order.eventId === eventId);
  // The order that lets one in, before one whose tickets were sent away.
  const found = accountOrderId
    ? orders.find(({ id }) => id === accountOrderId)
    : (ofEvent.find(({ showQRCode }) => showQRCode) ?? (upcoming.isFetched ? ofEvent[0] : undefined));

  const [isLinkUsed, setLinkUsed] = useState(false);
  const open = useEffectEvent((order: AccountOrder) => {
    if (!isAndroid) openOrder(order);
    // A request may have been approved since the list was read.
    if (!listed.includes(order)) void happened('offersWanted');
    setLinkUsed(true);
  });
  useEffect(() => {
    if (found && isFocused) open(found);
  }, [found, isFocused]);

  // A browser's history misses a change in the moment in which the page is reached, so this waits for the next render.
  const forgetLink = useEffectEvent(() => {
    resetOrdersUrlParams();
    setLinkUsed(false);
  });
  useEffect(() => {
    if (isLinkUsed) forgetLink();
  }, [isLinkUsed]);
}
