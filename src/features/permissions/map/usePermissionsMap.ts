import type { QueryChoices } from '@/services/api/queryChoices';
import { useSession } from '@/services/session/SessionContext';
import { useHasPermissionEnabled } from '../useHasPermissionEnabled';

/** The one answer that all gates share. A visitor has no rights to ask for. */
export function usePermissionsMap(options?: QueryChoices) {
  const isSignedIn = useSession().auth !== null;
  return useHasPermissionEnabled(
    { permissions: '*' },
    { ...options, enabled: isSignedIn && options?.enabled !== false },
  );
}
