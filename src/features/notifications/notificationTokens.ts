import { getPushTokens, readPushPermission, requestPushPermission } from '@/platform/push/pushTokens';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { captureException } from '@/services/telemetry/sentry';

const operations = {
  getNotificationPermissions: readPushPermission,
  requestNotificationPermissions: requestPushPermission,
  getNotificationTokens: getPushTokens,
};

export const useGetNotificationTokens = () => operations;

/** Gives this install's tokens to whoever is signed in. Without a session it takes them from who had them. */
export const useUpdatePushNotificationToken = () =>
  useWrite(trpc.notifications.updatePushNotificationToken.mutationOptions(), {
    changes: 'nothing',
    // The tokens belong to whoever has signed in last.
    thing: () => 'push tokens',
  });

/** Tells the server where to reach this phone, if it allows notifications. It never asks, and never fails. */
export function useGetPermissionsAndRegisterTokens() {
  const { getNotificationTokens } = useGetNotificationTokens();
  const { mutate: register } = useUpdatePushNotificationToken();

  async function getPermissionsAndRegisterTokens() {
    try {
      const tokens = await getNotificationTokens();
      if (tokens) register(tokens);
    } catch (error) {
      captureException(error);
    }
  }

  return { getPermissionsAndRegisterTokens };
}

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
