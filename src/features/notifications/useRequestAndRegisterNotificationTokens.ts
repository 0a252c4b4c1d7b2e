import { requestPushPermission } from '@/platform/push/pushTokens';
import { useGetPermissionsAndRegisterTokens } from './useGetPermissionsAndRegisterTokens';

/** Asks the signed-in person to allow notifications, and tells the server where to reach them. */
export function useRequestAndRegisterNotificationTokens() {
  const { getPermissionsAndRegisterTokens } = useGetPermissionsAndRegisterTokens();

  async function requestAndRegisterNotificationTokens() {
    await requestPushPermission();
    await getPermissionsAndRegisterTokens();
  }

  return { requestAndRegisterNotificationTokens };
}
