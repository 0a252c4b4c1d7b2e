import { useSession } from '@/services/session/SessionContext';
import { useGetSharecutEligibility } from './useGetSharecutEligibility';

/** Without an account it stays unanswered. */
export function useOwnSharecutEligibility() {
  const { auth, isAccountAuth } = useSession();
  const accountId = isAccountAuth(auth) ? auth.userId : '';
  return useGetSharecutEligibility({ accountId }, { enabled: !!accountId });
}
