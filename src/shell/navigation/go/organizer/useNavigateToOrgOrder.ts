import type { Href } from 'expo-router';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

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
