import { useQuery } from '@tanstack/react-query';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';

export function useGetAccountOptIns(input: RouterInputs['optIns']['getAccountOptIns']) {
  const { isAccountSession } = useSession();
  return useQuery(trpc.optIns.getAccountOptIns.queryOptions(input, { enabled: isAccountSession }));
}
