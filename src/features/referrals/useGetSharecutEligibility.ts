import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

/** Whether somebody can be paid for what their links sell. */
export const useGetSharecutEligibility = (
  input: RouterInputs['sharecuts']['getSharecutEligibility'],
  options?: QueryChoices,
) => useQuery(trpc.sharecuts.getSharecutEligibility.queryOptions(input, options));
