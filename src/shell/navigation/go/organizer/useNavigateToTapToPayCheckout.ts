import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToTapToPayCheckout({ groupId, eventId }: { groupId: string; eventId: string }) {
  const { push } = useSafeRouter();
  return () =>
    push({ pathname: '/groups/[groupId]/event/[eventId]/tap-to-pay/checkout', params: { groupId, eventId } });
}
