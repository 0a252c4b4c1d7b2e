import { useSafeRouter } from '@/services/navigation/useSafeRouter';

const pathname = '/groups/[groupId]/event/[eventId]/orders';

export function useNavigateToOrgOrdersPage() {
  const { push } = useSafeRouter();
  return {
    navigateToOrgOrdersPage: (groupId: string, eventId: string) => push({ pathname, params: { groupId, eventId } }),
    navigateToOrgPendingOrdersPage: (groupId: string, eventId: string) =>
      push({ pathname, params: { groupId, eventId, showPending: 'true' } }),
  };
}
