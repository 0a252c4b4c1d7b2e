import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type EventForVisualEditor = RouterOutputs['events']['getEventForVisualEditor'];

export const useGetEventForVisualEditor = (
  input: RouterInputs['events']['getEventForVisualEditor'],
  options?: QueryChoices,
) => useQuery(trpc.events.getEventForVisualEditor.queryOptions(input, options));
