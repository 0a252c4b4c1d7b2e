import { z } from 'zod';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

/** Of the pages on which an organizer manages a series. */
export const multiSessionEventPagesParamsSchema = z.object({
  groupId: z.string(),
  mseId: z.string(),
  from: z.string().optional(),
});

export function useNavigateToMultiSessionEventAnalyticsPage() {
  const { push } = useSafeRouter();
  return (params: { groupId: string; mseId: string }) =>
    push({ pathname: '/(index)/(tabs)/(orgTab)/groups/[groupId]/multisessionevents/[mseId]/analytics', params });
}
