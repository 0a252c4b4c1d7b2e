import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type Notifications = RouterOutputs['notifications']['getNotifications'];
export type InAppNotification = Notifications['unseen'][number];

export const useGetNotifications = (options?: QueryChoices) =>
  useQuery(trpc.notifications.getNotifications.queryOptions(undefined, options));
