import { useGetNotificationTokens } from './useGetNotificationTokens';
import { useUpdatePushNotificationToken } from './useUpdatePushNotificationToken';

/** Asks the person to allow notifications, and tells the server where to reach them. */
export function useRequestAndRegisterNotificationTokens() {
  const { requestNotificationPermissions, getNotificationTokens } = useGetNotificationTokens();
  const { mutate: register } = useUpdatePushNotificationToken();

  async function requestAndRegisterNotificationTokens() {
    const { granted, canAskAgain } = await requestNotificationPermissions();
    if (!granted && !canAskAgain) return;
    const tokens = await getNotificationTokens();
    if (tokens) register(tokens);
  }

  return { requestAndRegisterNotificationTokens };
}
