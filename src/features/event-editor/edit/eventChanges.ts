import { newObjectId } from '@/domain/ids';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { changedFields, type EventField } from '../form/changedFields';

const CAN_BE_CLEARED: EventField[] = [
  'song',
  'youtubeLink',
  'lineup',
  'description',
  'shortDescription',
  'displayGroupName',
  'displayGroupImage',
];

const stockOf = (tickets: EditorTicket[] = [], { id }: EditorTicket) =>
  tickets.find((ticket) => id && ticket.id === id)?.quantityAvailable;

/** A quantity that nobody touched is left out: sent, it would put back on sale what was sold since it was loaded. */
export const toTicketEdits = (tickets: EditorTicket[] = [], saved?: EditorTicket[]) =>
  tickets.map(({ quantityAvailable, ...ticket }) =>
    quantityAvailable === stockOf(saved, ticket) ? ticket : { ...ticket, quantityAvailable },
  );

/** A new ticket that is sent again without an id would take the place of the first, with all its stock to sell anew. */
export const withTicketIds = (values: EventVisualsFormValues): EventVisualsFormValues =>
  values.tickets?.some(({ id }) => !id)
    ? { ...values, tickets: values.tickets.map((ticket) => ({ ...ticket, id: ticket.id ?? newObjectId() })) }
    : values;

/** What the server has to hear: the changed fields, each whole, with null for one that was emptied. */
export function getChanges(values: EventVisualsFormValues, saved: EventVisualsFormValues) {
  const toSend = (field: EventField) => {
    if (field === 'tickets') return toTicketEdits(values.tickets, saved.tickets);
    return CAN_BE_CLEARED.includes(field) ? values[field] || null : (values[field] ?? undefined);
  };
  const changes = changedFields(values, saved).map((field) => [field, toSend(field)]);
  return Object.fromEntries(changes) as Partial<EventVisualsFormValues>;
}

/** A newer record, with everything on top of it that was changed since `saved`. */
export function keepEdits(
  values: EventVisualsFormValues,
  saved: EventVisualsFormValues,
  newer: EventVisualsFormValues,
) {
  const edits = Object.fromEntries(changedFields(values, saved).map((field) => [field, values[field]]));
  const merged: EventVisualsFormValues = { ...newer, ...edits };
  if ('tickets' in edits) {
    merged.tickets = toTicketEdits(values.tickets, saved.tickets).map((ticket) => ({
      quantityAvailable: stockOf(newer.tickets, ticket),
      ...ticket,
    }));
  }
  return merged;
}
