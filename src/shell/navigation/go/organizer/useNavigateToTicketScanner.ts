import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToTicketScanner(params: { groupId: string; eventId: string }) {
  const { push } = useSafeRouter();
  return () => push({ pathname: '/groups/[groupId]/event/[eventId]/scan', params });
}
