import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

/** Gives this install's tokens to whoever is signed in. Without a session it takes them from who had them. */
export const useUpdatePushNotificationToken = () =>
  useMutation(trpc.notifications.updatePushNotificationToken.mutationOptions());
