import type { PropsWithChildren } from 'react';
import { useSession } from '@/services/session/SessionContext';
import { FullPageNoPermissionComponent, PageFailure, PageLoading } from './PageFailure';
import { RequirePermissions, type RequirePermissionsProps } from './RequirePermissions';
import { GATE_FRESHNESS, usePermissionsMap } from './useCheckPermissions';

const refusal = (
  <OncePermissionsAreKnown>
    <FullPageNoPermissionComponent />
  </OncePermissionsAreKnown>
);

/** The gate of a whole page. */
export const FullPageRequirePermissions = (gate: RequirePermissionsProps) => (
  <RequirePermissions {...gate} noPermissionComponent={refusal} />
);

/** Holds a page back until the rights are known: as long as they load, or have failed to, they are no refusal. */
export function OncePermissionsAreKnown({ children }: PropsWithChildren) {
  const session = useSession();
  const { data, error, refetch } = usePermissionsMap(GATE_FRESHNESS);

  if (data || (!session.auth && !session.isLoading)) return children;
  return error ? <PageFailure error={error} onRetry={refetch} /> : <PageLoading />;
}
