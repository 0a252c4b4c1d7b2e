import type { PropsWithChildren } from 'react';
import { useSession } from '@/services/session/SessionContext';
import { usePermissionsMap } from './map/usePermissionsMap';
import { PageFailure } from './PageFailure';
import { PageLoading } from './PageLoading';
import { GATE_FRESHNESS } from './useCheckPermissions';

/** Holds a page back until the rights are known: as long as they load, or have failed to, they are no refusal. */
export function OncePermissionsAreKnown({ children }: PropsWithChildren) {
  const session = useSession();
  const { data, error, refetch } = usePermissionsMap(GATE_FRESHNESS);

  if (data || (!session.auth && !session.isLoading)) return children;
  return error ? <PageFailure error={error} onRetry={refetch} /> : <PageLoading />;
}
