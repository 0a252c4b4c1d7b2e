import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { onPushReceived } from '@/platform/push/pushes';
import { useSession } from '@/services/session/SessionContext';
import { useNotification } from './NotificationProvider';
import { useSetupDeeplinkHandler } from './taps/useSetupDeeplinkHandler';
import { useGetPermissionsAndRegisterTokens } from './useGetPermissionsAndRegisterTokens';

/** Lets pushes reach whoever is signed in, shows those that arrive and follows those that are tapped. */
export function NotificationsSetupWrapper({ children }: PropsWithChildren) {
  const { auth } = useSession();
  const { showNotification } = useNotification();
  const { getPermissionsAndRegisterTokens } = useGetPermissionsAndRegisterTokens();
  const register = useEffectEvent(getPermissionsAndRegisterTokens);

  useSetupDeeplinkHandler();
  useEffect(() => onPushReceived(showNotification), [showNotification]);
  useEffect(() => {
    if (auth) void register();
  }, [auth]);

  return children;
}
