import { useSafeRouter } from '@/services/navigation/useSafeRouter';

export function useNavigateToSharecut() {
  const { push } = useSafeRouter();
  return () => push('/sc/dashboard');
}
