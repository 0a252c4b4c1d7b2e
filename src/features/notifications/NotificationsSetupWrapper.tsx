import { useFocusEffect } from 'expo-router';
import { type PropsWithChildren, useCallback, useEffect, useEffectEvent } from 'react';
import { onPushReceived } from '@/platform/push/pushes';
import { useSession } from '@/services/session/SessionContext';
import { useNotification } from './NotificationProvider';
import { useGetPermissionsAndRegisterTokens } from './notificationTokens';
import { useSetupDeeplinkHandler } from './taps/useSetupDeeplinkHandler';

/** Lets pushes reach whoever is signed in, shows those that arrive and follows those that are tapped. */
export function NotificationsSetupWrapper({ children }: PropsWithChildren) {
  const { auth, isLoading } = useSession();
  const { showNotification } = useNotification();
  const { getPermissionsAndRegisterTokens } = useGetPermissionsAndRegisterTokens();
  const register = useEffectEvent(getPermissionsAndRegisterTokens);

  useSetupDeeplinkHandler();
  useEffect(() => onPushReceived(showNotification), [showNotification]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new session registers, and so does the end of one
  const registerForSession = useCallback(() => {
    if (!isLoading) void register();
  }, [auth, isLoading]);
  useEffect(registerForSession, [registerForSession]);
  useFocusEffect(registerForSession);

  return children;
}
