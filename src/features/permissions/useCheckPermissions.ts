import { useQuery } from '@tanstack/react-query';
import type { PermissionKey } from '@/domain/groups/permissions';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';

/** For what shows or hides a control: a right that was taken away counts within a minute. */
export const GATE_FRESHNESS = { staleTime: 60_000 };

/** Whether all keys hold for the event, or without one for the organization. */
export const useCheckPermissions = (
  keys: readonly PermissionKey[],
  groupId?: string,
  eventId?: string,
  options?: QueryChoices,
) => useGetCheckPermissionHelper(groupId, eventId, options)(keys);

export function useGetCheckPermissionHelper(groupId?: string, eventId?: string, options?: QueryChoices) {
  const { data, isFetching, isLoading } = usePermissionsMap(options);
  return (keys: readonly PermissionKey[]) => ({
    hasPermission: isGranted(data, keys, groupId, eventId),
    isKnown: !!data,
    isFetching,
    isLoading,
  });
}

/** Rights by the id of an organization or an event, then by key. An absent one is not granted. */
export type PermissionsMap = RouterOutputs['permissions']['hasPermissionsEnabled'];

export const useHasPermissionEnabled = (
  input: RouterInputs['permissions']['hasPermissionsEnabled'],
  options?: QueryChoices,
) => useQuery(trpc.permissions.hasPermissionsEnabled.queryOptions(input, options));

/** The one answer that all gates share. A visitor has no rights to ask for. */
export function usePermissionsMap(options?: QueryChoices) {
  const isSignedIn = useSession().auth !== null;
  return useHasPermissionEnabled(
    { permissions: '*' },
    { ...options, enabled: isSignedIn && options?.enabled !== false },
  );
}

/** An event's entry hides its organization's, also for the keys that it lacks. */
export function isGranted(
  map: PermissionsMap | undefined,
  keys: readonly PermissionKey[],
  groupId?: string,
  eventId?: string,
) {
  const entry = (eventId && map?.[eventId]) || (groupId && map?.[groupId]) || undefined;
  return keys.length > 0 && keys.every((key) => entry?.[key] === true);
}
