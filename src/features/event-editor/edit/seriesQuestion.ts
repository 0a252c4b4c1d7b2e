import {
  MultisessionChildEventBulkUpdateableFields,
  mseBulkUpdateFriendlyFieldNames,
} from '@/domain/events/seriesUpdate';
import type { RouterOutputs } from '@/services/api/trpc';

export type TicketDiff = RouterOutputs['events']['diffTicketUpdates'];

const fieldsToTriggerAskToUpdateSeries = MultisessionChildEventBulkUpdateableFields;

interface Situation {
  /** Of the event in its series, counted from 0. */
  place?: { index: number; total: number };
  changed: string[];
  ticketDiff?: TicketDiff;
  futureTicketIds?: Set<string>;
}

export function isSeriesQuestionDue({ place, changed, ticketDiff, futureTicketIds }: Situation) {
  if (!place || place.index === place.total - 1) return false;
  if (!changed.includes('tickets')) return changed.some((field) => fieldsToTriggerAskToUpdateSeries.has(field));
  if (!ticketDiff || !futureTicketIds) return false;
  const { newTickets, updatedTickets, deletedTickets } = ticketDiff;
  return newTickets.length > 0 || [...updatedTickets, ...deletedTickets].some(({ id }) => futureTicketIds.has(id));
}

export const formatTicketDiffSummary = (diff?: TicketDiff) =>
  Object.entries({ added: diff?.newTickets, deleted: diff?.deletedTickets, modified: diff?.updatedTickets }).flatMap(
    ([word, tickets]) => (tickets?.length ? `${tickets.length} ${word}` : []),
  );

export function describeChange(field: string, ticketDiff?: TicketDiff) {
  if (field === 'tickets') return `Tickets: ${formatTicketDiffSummary(ticketDiff).join(', ')}`;
  return fieldsToTriggerAskToUpdateSeries.has(field) ? mseBulkUpdateFriendlyFieldNames[field] : field;
}
