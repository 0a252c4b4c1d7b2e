import { useSafeRouter } from '@/services/navigation/useSafeRouter';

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
