import { useQuery } from '@tanstack/react-query';
import { useSession } from '@/services/session/SessionContext';
import type { QueryChoices } from '../queryChoices';
import { type RouterOutputs, trpc } from '../trpc';

export type AccountGroup = RouterOutputs['accounts']['getAllGroups']['groups'][number];

/** The organizations of the signed-in account. Door staff and visitors have none, so it never asks for them. */
export function useGetAllGroups(_input?: undefined, options?: QueryChoices) {
  const { isAccountSession } = useSession();
  const enabled = isAccountSession && options?.enabled !== false;
  return useQuery(trpc.accounts.getAllGroups.queryOptions(undefined, { ...options, enabled }));
}
