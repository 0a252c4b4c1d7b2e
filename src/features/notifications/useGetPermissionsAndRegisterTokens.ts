import { captureException } from '@/services/telemetry/sentry';
import { useGetNotificationTokens } from './useGetNotificationTokens';
import { useUpdatePushNotificationToken } from './useUpdatePushNotificationToken';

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
