import { useEffect, useRef } from 'react';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import type { InAppNotification } from '../useGetNotifications';

/** Marks each notification once. They stay under "New" while the page is open, so that no row moves under the eye. */
export function useUpdateNotificationsAsRead() {
  const { mutateAsync } = useWrite(trpc.notifications.updateNotificationsAsRead.mutationOptions(), {
    // The list hears of this once the page has closed: its rows must not move.
    changes: 'nothing',
  });
  const callsById = useRef(new Map<string, Promise<unknown>>());

  useEffect(() => {
    const calls = callsById.current;
    return () => {
      if (calls.size > 0) void Promise.all(calls.values()).then(() => happened('notificationsRead'));
    };
  }, []);

  return (shown: Partial<InAppNotification>[]) => {
    const calls = callsById.current;
    const notificationIds = shown.flatMap(({ _id, readAt }) => (_id && !readAt && !calls.has(_id) ? _id : []));
    if (notificationIds.length === 0) return;
    const call = mutateAsync({ notificationIds }).catch(() => {}); // the notifications simply stay new
    for (const id of notificationIds) calls.set(id, call);
  };
}
