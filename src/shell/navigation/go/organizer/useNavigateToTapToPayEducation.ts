import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToTapToPayEducation({ groupId }: { groupId: string }) {
  const { push } = useSafeRouter();
  return () => push({ pathname: '/tap-to-pay/education', params: { groupId } });
}
