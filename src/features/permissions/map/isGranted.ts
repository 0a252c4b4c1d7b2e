import type { PermissionKey } from '@/domain/groups/permissions';
import type { PermissionsMap } from '../useHasPermissionEnabled';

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
