import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

/** Gives this install's tokens to whoever is signed in. Without a session it takes them from who had them. */
export const useUpdatePushNotificationToken = () =>
  useWrite(trpc.notifications.updatePushNotificationToken.mutationOptions(), {
    changes: 'nothing',
    // The tokens belong to whoever has signed in last.
    thing: () => 'push tokens',
  });
