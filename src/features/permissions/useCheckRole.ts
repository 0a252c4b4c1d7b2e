import { useQuery } from '@tanstack/react-query';
import type { VexoRoleKey } from '@/domain/groups/roles';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

export const useHasRole = (input: RouterInputs['permissions']['hasRole'], options?: QueryChoices) =>
  useQuery(trpc.permissions.hasRole.queryOptions(input, options));

/** Whether the user holds one of the roles, in the organization or for the event. */
export function useCheckRole(roles: VexoRoleKey[], groupId: string, eventId?: string, options?: QueryChoices) {
  const roleRequests = {
    [groupId]: { scope: 'group' as const, roles },
    ...(eventId && { [eventId]: { scope: 'event' as const, roles } }),
  };
  const { data, isLoading } = useHasRole({ roleRequests }, options);
  const hasRole = options?.enabled !== false && Object.values(data?.roleResults ?? {}).includes(true);
  return { hasRole, isLoading, isKnown: !!data };
}
