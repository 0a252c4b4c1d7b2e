import { useQuery } from '@tanstack/react-query';
import { useWatch } from 'react-hook-form';
import { useCheckRole } from '@/features/permissions/useCheckRole';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { toTicketEdits } from './eventChanges';
import { isSeriesQuestionDue } from './seriesQuestion';
import type { EditForm } from './useEditForm';
import type { EventForVisualEditor } from './useGetEventForVisualEditor';

const useGetFutureSeriesTicketIdsAsSet = (eventId: string, options: QueryChoices) =>
  useQuery(
    trpc.multiSessionEvents.getFutureSeriesTicketIds.queryOptions(
      { eventId },
      { ...options, select: ({ ticketIds }) => ({ ticketIdsSet: new Set(ticketIds) }) },
    ),
  );

const useDiffTicketUpdates = (input: RouterInputs['events']['diffTicketUpdates'], options: QueryChoices) =>
  useQuery(trpc.events.diffTicketUpdates.queryOptions(input, options));

/** Whether a save has to ask about the later dates of the series first. */
export function useSeriesQuestion(event: EventForVisualEditor, { form, saved, changed }: EditForm) {
  const { _id: eventId, groupId, multiSessionEvent: place } = event;
  const tickets = useWatch({ control: form.control, name: 'tickets' });
  const { hasRole } = useCheckRole(['owner', 'admin'], groupId, undefined, { enabled: !!place });
  const { data: future } = useGetFutureSeriesTicketIdsAsSet(eventId, { enabled: !!place });
  const { data: ticketDiff } = useDiffTicketUpdates(
    { eventId, tickets: toTicketEdits(tickets, saved.tickets) },
    { enabled: !!place && changed.includes('tickets') },
  );
  const isDue = hasRole && isSeriesQuestionDue({ place, changed, ticketDiff, futureTicketIds: future?.ticketIdsSet });
  return { isDue, ticketDiff };
}
