import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { useGetSharecutEligibility } from './useGetSharecutEligibility';

/** Whether the own links can earn money. Without an account this stays unanswered. */
export function useOwnSharecutEligibility() {
  const { auth } = useSession();
  const accountId = accountIdOf(auth) ?? '';
  return useGetSharecutEligibility({ accountId }, { enabled: !!accountId });
}
