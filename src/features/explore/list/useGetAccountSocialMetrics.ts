import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';

export const useGetAccountSocialMetrics = (options?: QueryChoices) =>
  useQuery(trpc.social.account.getAccountSocialMetrics.queryOptions(undefined, options));
