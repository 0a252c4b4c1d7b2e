import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type SharecutAffiliation = RouterOutputs['sharecuts']['getAffiliations'][number];

export const useFetchAffiliations = (options?: QueryChoices) =>
  useQuery(trpc.sharecuts.getAffiliations.queryOptions(undefined, options));
