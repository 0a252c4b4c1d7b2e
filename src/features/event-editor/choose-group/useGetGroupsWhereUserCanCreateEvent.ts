import { useHasPermissionEnabled } from '@/features/permissions/useCheckPermissions';
import { useGetAllGroups } from '@/services/api/data/useGetAllGroups';
import { useSession } from '@/services/session/SessionContext';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';

/** `groups` is absent until the list is known: one that failed to load is no empty one. */
export function useGetGroupsWhereUserCanCreateEvent() {
  const { isAccountSession } = useSession();
  const all = useGetAllGroups();
  const rights = useHasPermissionEnabled({ permissions: ['create_event'] }, { enabled: isAccountSession });

  const failure = failureOf(all) ?? failureOf(rights);
  return {
    groups: rights.data && all.data?.groups.filter(({ _id }) => rights.data[_id]?.create_event),
    failure: failure && { ...failure, onRetry: () => Promise.all([all.refetch(), rights.refetch()]) },
  };
}
