import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import {
  useNavigateToOrgOrdersPage,
  useNavigateToTapToPayCheckout,
  useNavigateToTicketScanner,
} from '@/shell/navigation/go/organizer';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';

/** The rows that organizers and door staff both have. */
export function useDoorActions(entryPoint: string) {
  const params = useEventGroupSearchParams();
  const { push } = useSafeRouter();
  const { navigateToOrgOrdersPage } = useNavigateToOrgOrdersPage();
  const openScanner = useNavigateToTicketScanner(params);
  const openCheckout = useNavigateToTapToPayCheckout(params);

  return {
    scan: {
      label: 'Scan Tickets',
      mixpanelParams: { eventName: 'Mobile-  Scan Tickets Click-  Event Overview' },
      onPress: openScanner,
    },
    orders: {
      label: 'Orders',
      mixpanelParams: { eventName: 'Mobile-  Orders Click-  Event Overview' },
      onPress: () => navigateToOrgOrdersPage(params.groupId, params.eventId),
    },
    guestList: {
      label: 'Private Guest List',
      mixpanelParams: { eventName: 'Mobile-  Guest List Click-  Event Overview' },
      onPress: () => push({ pathname: '/groups/[groupId]/event/[eventId]/guest-list', params }),
    },
    sell: {
      label: 'In-Person Payments',
      mixpanelParams: { eventName: 'Mobile- Access Point - In Person Payments', mixpanelEventParams: { entryPoint } },
      onPress: openCheckout,
    },
  };
}
