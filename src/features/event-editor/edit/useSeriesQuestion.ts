import { useQuery } from '@tanstack/react-query';
import { useWatch } from 'react-hook-form';
import { useCheckRole } from '@/features/permissions/useCheckRole';
import { findTicketEdits } from '@/features/ticket-editor/ticketEdits';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';
import { isSeriesQuestionDue, withoutQuantities } from './seriesQuestion';
import type { EditForm } from './useEditForm';
import type { EventForVisualEditor } from './useGetEventForVisualEditor';

const useGetFutureSeriesTicketIds = (eventId: string, options: QueryChoices) =>
  useQuery(trpc.multiSessionEvents.getFutureSeriesTicketIds.queryOptions({ eventId }, options));

/** Whether a save has to ask about the later dates of the series first. */
export function useSeriesQuestion(event: EventForVisualEditor, { form, held, changed }: EditForm) {
  const { _id: eventId, groupId, multiSessionEvent: place } = event;
  const tickets = useWatch({ control: form.control, name: 'tickets' });
  const { hasRole, isKnown } = useCheckRole(['owner', 'admin'], groupId, undefined, { enabled: !!place });
  const { data: future } = useGetFutureSeriesTicketIds(eventId, { enabled: !!place });
  const ticketEdits = withoutQuantities(findTicketEdits(tickets, ...held.map((record) => record.tickets)));
  const isDue =
    (hasRole || !isKnown) && isSeriesQuestionDue({ place, changed, ticketEdits, futureTicketIds: future?.ticketIds });
  return { isDue, ticketEdits };
}
