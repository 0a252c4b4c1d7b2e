import { keepPreviousData, useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

/** Whether a series may go live, or back to a draft. */
export const useGetCanChangeMultiSessionEventStatus = (
  input: RouterInputs['multiSessionEvents']['canChangeMultiSessionEventStatus'],
  options?: QueryChoices,
) =>
  useQuery(
    trpc.multiSessionEvents.canChangeMultiSessionEventStatus.queryOptions(input, {
      placeholderData: keepPreviousData,
      staleTime: 1000,
      ...options,
    }),
  );
