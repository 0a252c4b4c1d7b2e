import {
  MultisessionChildEventBulkUpdateableFields,
  mseBulkUpdateFriendlyFieldNames,
} from '@/domain/events/seriesUpdate';
import type { TicketEdits } from '@/features/ticket-editor/ticketEdits';

const fieldsToTriggerAskToUpdateSeries = MultisessionChildEventBulkUpdateableFields;

/** How later dates will differ from what the organizer sees here. */
export const explainLaterDates = (daysMoved: number, edits?: TicketEdits) => [
  ...(daysMoved ? ['Later events will move by as many days as this one.'] : []),
  ...(edits?.changed.some((change) => 'quantityAvailable' in change)
    ? ['Ticket quantities change for this event only.']
    : []),
];

/** What was done to the tickets, as far as other dates can have it too. Each date has a stock of its own. */
export function withoutQuantities(edits?: TicketEdits): TicketEdits | undefined {
  const changed = edits?.changed.filter(
    ({ id, quantityAvailable, quantityTaken, ...fields }) => Object.keys(fields).length,
  );
  return edits && changed && (changed.length || edits.added.length || edits.removed.length)
    ? { ...edits, changed }
    : undefined;
}

export interface Situation {
  /** The event's place in its series, counted from 0. */
  place?: { index: number; total: number };
  changed: string[];
  /** The changes to tickets, without quantities. */
  ticketEdits?: TicketEdits;
  /** The ticket types that later dates sell too. */
  futureTicketIds?: string[];
}

/** The question is asked also when its reasons aren't known: without it, later dates couldn't get the change. */
export function isSeriesQuestionDue({ place, changed, ticketEdits, futureTicketIds }: Situation) {
  if (!place || place.index === place.total - 1) return false;
  if (!ticketEdits) return changed.some((field) => field !== 'tickets' && fieldsToTriggerAskToUpdateSeries.has(field));
  const touched = [...ticketEdits.changed.map(({ id }) => id), ...ticketEdits.removed];
  return ticketEdits.added.length > 0 || !futureTicketIds || touched.some((id) => futureTicketIds.includes(id));
}

export const formatTicketDiffSummary = ({ added, removed, changed }: TicketEdits) =>
  Object.entries({ added, deleted: removed, modified: changed }).flatMap(([word, tickets]) =>
    tickets.length ? `${tickets.length} ${word}` : [],
  );

/** The lines of the question. Later dates keep what is not in the list, like their lineups. */
export const describeChanges = (changed: string[], ticketEdits?: TicketEdits) =>
  changed.flatMap((field) => {
    if (field === 'tickets') return ticketEdits ? `Tickets: ${formatTicketDiffSummary(ticketEdits).join(', ')}` : [];
    return mseBulkUpdateFriendlyFieldNames[field] ?? [];
  });
