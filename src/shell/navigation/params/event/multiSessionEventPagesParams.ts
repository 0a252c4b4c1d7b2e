import { z } from 'zod';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { readStrictly, useRouteParams } from '../routeParams';

/** The parameters of the pages on which an organizer manages a series. */
export const multiSessionEventPagesParamsSchema = z.object({
  groupId: z.string(),
  mseId: z.string(),
  from: z.string().optional(),
});

const read = readStrictly(multiSessionEventPagesParamsSchema, 'Invalid series management page search params');

export const useGetMultiSessionEventPagesParams = () => useRouteParams(read);

export function useNavigateToMultiSessionEventAnalyticsPage() {
  const { push } = useSafeRouter();
  return (params: { groupId: string; mseId: string }) =>
    push({ pathname: '/(index)/(tabs)/(orgTab)/groups/[groupId]/multisessionevents/[mseId]/analytics', params });
}
