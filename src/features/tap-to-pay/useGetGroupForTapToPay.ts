import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type TapToPayGroup = RouterOutputs['groups']['getGroupForTapToPay'];

/** What selling at the door has to know of an organization. Door staff ask by way of their event. */
export const useGetGroupForTapToPay = (input: RouterInputs['groups']['getGroupForTapToPay'], options?: QueryChoices) =>
  useQuery(trpc.groups.getGroupForTapToPay.queryOptions(input, options));
