import { useSafeRouter } from '@/services/navigation/useSafeRouter';

/** Opens the organizer's page of a series. With `from` "createEvent" it waits there for the dates to be made. */
export function useNavigateToMultiSessionEventManagementPage() {
  const { push } = useSafeRouter();
  return ({ groupId, mseId, from }: { groupId: string; mseId: string; from?: string }) =>
    push({
      pathname: '/groups/[groupId]/multisessionevents/[mseId]',
      params: { groupId, mseId, ...(from && { from }) },
    });
}
