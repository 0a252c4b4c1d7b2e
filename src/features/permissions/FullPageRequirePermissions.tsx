import { FullPageNoPermissionComponent } from './FullPageNoPermissionComponent';
import { OncePermissionsAreKnown } from './OncePermissionsAreKnown';
import { RequirePermissions, type RequirePermissionsProps } from './RequirePermissions';

const refusal = (
  <OncePermissionsAreKnown>
    <FullPageNoPermissionComponent />
  </OncePermissionsAreKnown>
);

/** The gate of a whole page. */
export const FullPageRequirePermissions = (gate: RequirePermissionsProps) => (
  <RequirePermissions {...gate} noPermissionComponent={refusal} />
);
