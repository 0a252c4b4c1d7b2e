import { alert } from '@/platform/dialogs/alert';
import { queryClient } from '@/services/api/trpc';
import { useLogoutOfTheApp } from '@/services/session/useLogoutOfTheApp';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { PreviewRow } from '../forms/rows';

const withLogoutAlert = (logOut: () => void) =>
  alert('Logging out', 'Are you sure you want to log out of your account?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Log out', style: 'destructive', onPress: logOut },
  ]);

export function LogoutRow() {
  const { trackEvent } = useMixpanel();
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });

  function logOut() {
    void trackEvent({ eventName: 'Mobile-  Logout-  Account Settings' });
    logoutOftheApp();
  }
  return <PreviewRow label="Logout" onPress={() => withLogoutAlert(logOut)} />;
}
