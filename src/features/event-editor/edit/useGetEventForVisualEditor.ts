import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/services/api/queryClient';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type EventForVisualEditor = RouterOutputs['events']['getEventForVisualEditor'];

/** Never kept for a later visit: the editor takes its look from the first answer, and its stock has to be today's. */
const getOptions = (eventId: string) =>
  trpc.events.getEventForVisualEditor.queryOptions({ eventId, includeWaitlistCounts: true }, { gcTime: 0 });

export const useGetEventForVisualEditor = (eventId: string) => useQuery(getOptions(eventId));

export const fetchEventForVisualEditor = (eventId: string) => queryClient.fetchQuery(getOptions(eventId));
