import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToEditEventVisuals() {
  const { push } = useSafeRouter();
  return (eventId: string) => push({ pathname: '/edit-visuals', params: { eventId } });
}
