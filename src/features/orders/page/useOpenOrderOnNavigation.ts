import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { LISTED_ORDERS, useGetPastOrders, useGetUpcomingOrders } from '@/features/order-data/useGetAccountOrders';
import { happened } from '@/services/api/happened';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { useAccountOrderSearchParams } from '@/shell/navigation/params/orders';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';

interface Options {
  openOrder: (order: AccountOrder) => void;
  showUpcoming: () => void;
}

/** Opens the order that the route names. The route then forgets it, so that a way back doesn't open it again. */
export function useOpenOrderOnNavigation({ openOrder, showUpcoming }: Options) {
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

  const lists = { upcoming: [...listed, ...(upcoming.upcomingOrders ?? [])], past: past.pastOrders ?? [] };
  const found = accountOrderId
    ? [...lists.upcoming, ...lists.past].find(({ id }) => id === accountOrderId)
    : eventId && orderForEvent(eventId, lists, upcoming.isFetched);

  const [isLinkUsed, setLinkUsed] = useState(false);
  const open = useEffectEvent((order: AccountOrder | 'several') => {
    if (order === 'several') showUpcoming();
    else if (!isAndroid) openOrder(order);
    // A request may have been approved since the list was read.
    if (order !== 'several' && !listed.includes(order)) void happened('offersWanted');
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

type Lists = Record<'upcoming' | 'past', AccountOrder[]>;

/** The order that lets one in, before one whose tickets were sent away. Several are shown by their list. */
function orderForEvent(eventId: string, { upcoming, past }: Lists, areAllKnown: boolean) {
  const isWanted = (order: AccountOrder) => order.eventId === eventId;
  const admitting = upcoming.filter((order) => isWanted(order) && order.showQRCode);
  if (new Set(admitting.map(({ id }) => id)).size > 1) return 'several';
  return admitting[0] ?? (areAllKnown ? [...upcoming, ...past].find(isWanted) : undefined);
}
