import { useMutation } from '@tanstack/react-query';
import { getPushTokens } from '@/platform/push/pushTokens';
import { trpc } from '@/services/api/trpc';
import { getSession, isAccountAuth } from '@/services/session/session';
import { captureException } from '@/services/telemetry/sentry';

/** Tells the server where to reach the signed-in person, if their phone allows notifications. It never asks. */
export function useGetPermissionsAndRegisterTokens() {
  const { mutate } = useMutation(trpc.notifications.updatePushNotificationToken.mutationOptions());

  async function getPermissionsAndRegisterTokens() {
    if (!isAccountAuth(getSession().auth)) return;
    try {
      const tokens = await getPushTokens();
      if (tokens) mutate(tokens);
    } catch (error) {
      captureException(error);
    }
  }

  return { getPermissionsAndRegisterTokens };
}
