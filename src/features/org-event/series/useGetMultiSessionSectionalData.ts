import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type MultiSessionCrossSection = RouterOutputs['multiSessionEvents']['getMultiSessionSectionalData'][number];

export const useGetMultiSessionSectionalData = (
  input: RouterInputs['multiSessionEvents']['getMultiSessionSectionalData'],
  options?: QueryChoices,
) => useQuery(trpc.multiSessionEvents.getMultiSessionSectionalData.queryOptions(input, options));
