import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type GroupFinancials = RouterOutputs['groups']['getGroupForFinancials'];

/** Whether an organization may sell and pay out. */
export const useGetGroupForFinancials = (
  input: RouterInputs['groups']['getGroupForFinancials'],
  options?: QueryChoices,
) => useQuery(trpc.groups.getGroupForFinancials.queryOptions(input, options));
