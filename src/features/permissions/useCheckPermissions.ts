import type { PermissionKey } from '@/domain/groups/permissions';
import type { QueryChoices } from '@/services/api/queryChoices';
import { isGranted } from './map/isGranted';
import { usePermissionsMap } from './map/usePermissionsMap';

/** For what shows or hides a control: a right that was taken away counts within a minute. */
export const GATE_FRESHNESS = { staleTime: 60_000 };

export function useGetCheckPermissionHelper(groupId?: string, eventId?: string, options?: QueryChoices) {
  const { data, isFetching, isLoading } = usePermissionsMap(options);
  return (keys: readonly PermissionKey[]) => ({
    hasPermission: isGranted(data, keys, groupId, eventId),
    isKnown: !!data,
    isFetching,
    isLoading,
  });
}

/** Whether all keys hold for the event, or without one for the organization. */
export const useCheckPermissions = (
  keys: readonly PermissionKey[],
  groupId?: string,
  eventId?: string,
  options?: QueryChoices,
) => useGetCheckPermissionHelper(groupId, eventId, options)(keys);
