import { usePathname } from 'expo-router';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { isPinAuth, useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { useSentry } from '@/services/telemetry/sentry';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** For a link that leads nowhere: reports it, says so, and goes home. */
export function useLogNavigationError() {
  const pathname = usePathname();
  const { auth } = useSession();
  const { captureError } = useSentry();
  const { showToast } = useToast();
  const { replace } = useSafeRouter();

  const logAndHandleError = (hookName: string, paramName: string, value: unknown) => {
    const details = {
      [paramName]: value,
      paramType: typeof value,
      isArray: Array.isArray(value),
      arrayLength: Array.isArray(value) ? value.length : null,
      pathname,
      authType: auth?.type,
      authUserId: accountIdOf(auth),
      authGroupId: isPinAuth(auth) ? auth.groupId : undefined,
      authEventId: isPinAuth(auth) ? auth.eventId : undefined,
    };
    captureError(`[${hookName}] Invalid ${paramName} detected - ${JSON.stringify(details)}`);
    showToast({ title: 'Navigation Error', subtitle: 'Redirecting to home page', type: 'error' });
    replace('/');
  };

  return { logAndHandleError };
}
