import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type EventForVisualEditor = RouterOutputs['events']['getEventForVisualEditor'];

/** Never kept for a later visit: the editor takes its look from the first answer, and its stock has to be today's. */
export const useGetEventForVisualEditor = (
  input: RouterInputs['events']['getEventForVisualEditor'],
  options?: QueryChoices,
) => useQuery(trpc.events.getEventForVisualEditor.queryOptions(input, { gcTime: 0, ...options }));
