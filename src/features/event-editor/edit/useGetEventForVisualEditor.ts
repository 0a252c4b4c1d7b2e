import { useQuery } from '@tanstack/react-query';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type EventForVisualEditor = RouterOutputs['events']['getEventForVisualEditor'];

/**
 * The editor takes its look from the first answer, and its stock has to be today's. So no answer is kept for a later
 * visit.
 */
export const useGetEventForVisualEditor = (eventId: string) =>
  useQuery(trpc.events.getEventForVisualEditor.queryOptions({ eventId, includeWaitlistCounts: true }, { gcTime: 0 }));
