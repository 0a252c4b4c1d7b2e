import { getErrorCode } from '@/services/api/errors';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/layout/LoadFailure';
import { FullPageNoPermissionComponent } from './FullPageNoPermissionComponent';

/** Whether the server keeps this from the user, whatever the gates said and whatever is still held. */
export const isForbidden = (error: unknown) => getErrorCode(error) === 'FORBIDDEN';

/** Stands in the place of an organizer's whole page, header included, when its record did not come. */
export const PageFailure = (failure: LoadFailureProps) =>
  isForbidden(failure.error) ? (
    <NoPermissionPage />
  ) : (
    <>
      <NativeHeader headerTransparent />
      <LoadFailure {...failure} />
    </>
  );

export const NoPermissionPage = ({ useParentNavigation }: { useParentNavigation?: boolean }) => (
  <>
    <NativeHeader headerTransparent hideBackButton useParentNavigation={useParentNavigation} />
    <FullPageNoPermissionComponent />
  </>
);
