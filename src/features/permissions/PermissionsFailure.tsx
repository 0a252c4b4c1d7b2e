import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { GATE_FRESHNESS, usePermissionsMap } from './useCheckPermissions';

/** For a page that is mostly gated controls: when the rights did not come, it says why they are missing. */
export function PermissionsFailure() {
  const failure = failureOf(usePermissionsMap(GATE_FRESHNESS), { compact: true });
  return failure && <LoadFailure {...failure} />;
}
