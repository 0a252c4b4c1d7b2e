import type { Href } from 'expo-router';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useGroupSearchParams } from '../params/organizer';

const HOME_IS_DRAWN_IN_MS = 100;

type FinanceTarget = { groupId?: string; showGettingStarted?: boolean };
type EventTarget = {
  groupId: string;
  eventId: string;
  /** Takes the present screen away, and puts the organization's home under the event. */
  replace?: boolean;
};

export function useNavigateToOrgDashboard({ groupId: ownGroupId = '' }: { groupId?: string } = {}) {
  const router = useSafeRouter();

  const navigateToFinance = ({ groupId = ownGroupId, showGettingStarted }: FinanceTarget = {}) =>
    router.navigate({
      pathname: '/groups/[groupId]/finance',
      params: { groupId, ...(showGettingStarted && { showGettingStarted: 'true' }) },
    });

  function navigateToEventManagementPage({ groupId, eventId, replace = false }: EventTarget) {
    const overview = { pathname: '/groups/[groupId]/event/[eventId]', params: { groupId, eventId } } as const;
    if (!replace) return router.navigate(overview);
    router.replace({ pathname: '/groups/[groupId]', params: { groupId } });
    setTimeout(() => router.push(overview), HOME_IS_DRAWN_IN_MS);
  }

  return { navigateToFinance, navigateToEventManagementPage };
}

/** Opens one of the organization's custom links. Without an index the page adds one. */
export function useNavigateToUpdateCustomLink() {
  const { push } = useSafeRouter();
  const { groupId } = useGroupSearchParams();
  return (linkIndex?: number) =>
    push({
      pathname: '/groups/[groupId]/settings/custom-links/update',
      params: { groupId, ...(linkIndex !== undefined && { linkIndex }) },
    });
}

export function useNavigateToEditEventVisuals() {
  const { push } = useSafeRouter();
  return (eventId: string) => push({ pathname: '/edit-visuals', params: { eventId } });
}

const ORDERS = '/groups/[groupId]/event/[eventId]/orders';

export function useNavigateToOrgOrdersPage() {
  const { push } = useSafeRouter();
  return {
    navigateToOrgOrdersPage: (groupId: string, eventId: string) =>
      push({ pathname: ORDERS, params: { groupId, eventId } }),
    navigateToOrgPendingOrdersPage: (groupId: string, eventId: string) =>
      push({ pathname: ORDERS, params: { groupId, eventId, showPending: 'true' } }),
  };
}

/** Says where a row of an event's orders leads. */
export type OrderUrlBuilder = (orderId: string) => Href;

export const defaultOrderUrlBuilder =
  (groupId: string, eventId: string): OrderUrlBuilder =>
  (orderId) => ({
    pathname: '/groups/[groupId]/event/[eventId]/orders/[orderId]',
    params: { groupId, eventId, orderId },
  });

/** An order as the people who run its event see it. */
export function useNavigateToOrgOrder() {
  const { navigate, push } = useSafeRouter();
  return {
    navigateToOrgOrder: (groupId: string, eventId: string, orderId: string) =>
      navigate(defaultOrderUrlBuilder(groupId, eventId)(orderId)),
    pushToOrgOrder: (groupId: string, eventId: string, orderId: string) =>
      push(defaultOrderUrlBuilder(groupId, eventId)(orderId)),
  };
}

export function useNavigateToTicketScanner(params: { groupId: string; eventId: string }) {
  const { push } = useSafeRouter();
  return () => push({ pathname: '/groups/[groupId]/event/[eventId]/scan', params });
}

export const scannerOrderUrlBuilder =
  (groupId: string, eventId: string): OrderUrlBuilder =>
  (orderId) => ({
    pathname: '/groups/[groupId]/event/[eventId]/scan/orders/[orderId]',
    params: { groupId, eventId, orderId },
  });

/** An event's orders on top of its scanner, which waits beneath them. */
export function useNavigateToScannerOrders({ groupId, eventId }: { groupId: string; eventId: string }) {
  const { push } = useSafeRouter();
  return {
    openOrders: () => push({ pathname: '/groups/[groupId]/event/[eventId]/scan/orders', params: { groupId, eventId } }),
    openOrder: (orderId: string) => push(scannerOrderUrlBuilder(groupId, eventId)(orderId)),
  };
}

export function useNavigateToTapToPayCheckout({ groupId, eventId }: { groupId: string; eventId: string }) {
  const { push } = useSafeRouter();
  return () =>
    push({ pathname: '/groups/[groupId]/event/[eventId]/tap-to-pay/checkout', params: { groupId, eventId } });
}

export function useNavigateToTapToPayEducation({ groupId }: { groupId: string }) {
  const { push } = useSafeRouter();
  return () => push({ pathname: '/tap-to-pay/education', params: { groupId } });
}

export function useNavigateToTapToPaySettings({
  groupId,
  openSetupSheet,
}: {
  groupId: string;
  openSetupSheet?: boolean;
}) {
  const { push } = useSafeRouter();
  return () =>
    push({
      pathname: '/groups/[groupId]/tap-to-pay',
      params: { groupId, ...(openSetupSheet && { openSetupSheet: 'true' }) },
    });
}

/** Opens the organizer's page of a series. With `from` "createEvent" it waits there for the dates to be made. */
export function useNavigateToMultiSessionEventManagementPage() {
  const { push } = useSafeRouter();
  return ({ groupId, mseId, from }: { groupId: string; mseId: string; from?: string }) =>
    push({
      pathname: '/groups/[groupId]/multisessionevents/[mseId]',
      params: { groupId, mseId, ...(from && { from }) },
    });
}

export function useNavigateToMultiSessionEventAnalyticsPage() {
  const { push } = useSafeRouter();
  return (params: { groupId: string; mseId: string }) =>
    push({ pathname: '/(index)/(tabs)/(orgTab)/groups/[groupId]/multisessionevents/[mseId]/analytics', params });
}
