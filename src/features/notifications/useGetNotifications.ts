import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';

export const useGetNotifications = (options?: QueryChoices) =>
  useQuery(trpc.notifications.getNotifications.queryOptions(undefined, options));
