import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { useGetSharecutEligibility } from './useGetSharecutEligibility';

/** Without an account it stays unanswered. */
export function useOwnSharecutEligibility() {
  const { auth } = useSession();
  const accountId = accountIdOf(auth) ?? '';
  return useGetSharecutEligibility({ accountId }, { enabled: !!accountId });
}
