import { newObjectId } from '@/domain/ids';
import { saysTheSame } from '@/domain/objects';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { applyTicketEdits, findTicketEdits, type TicketEdits } from '@/features/ticket-editor/ticketEdits';
import { changedFields, type EventField } from '../form/changedFields';

/** What one organizer has changed in an event: fields as they shall be, and what was done to the ticket types. */
export type EventChanges = Omit<Partial<EventVisualsFormValues>, 'tickets'> & { ticketChanges?: TicketEdits };

const CAN_BE_CLEARED: EventField[] = [
  'song',
  'youtubeLink',
  'lineup',
  'description',
  'shortDescription',
  'displayGroupName',
  'displayGroupImage',
];

/** Without an id, a new ticket that is sent again would become another one. */
export const withTicketIds = (values: EventVisualsFormValues): EventVisualsFormValues =>
  values.tickets?.some(({ id }) => !id)
    ? { ...values, tickets: values.tickets.map((ticket) => ({ ...ticket, id: ticket.id ?? newObjectId() })) }
    : values;

/** `held` are the records that the server may have: after a lost answer there is more than one. */
export function findChanges(values: EventVisualsFormValues, held: EventVisualsFormValues[]): EventChanges {
  const fields = changedFields(values, held).filter((field) => field !== 'tickets');
  const ticketChanges = findTicketEdits(
    values.tickets,
    held.map(({ tickets = [] }) => tickets),
  );
  return {
    ...Object.fromEntries(
      fields.map((field) => [
        field,
        CAN_BE_CLEARED.includes(field) ? values[field] || null : (values[field] ?? undefined),
      ]),
    ),
    ...(ticketChanges && { ticketChanges }),
  };
}

/** The record with the changes on top of it. */
export function applyChanges(record: EventVisualsFormValues, { ticketChanges, ...fields }: EventChanges) {
  const changed = Object.entries(fields).filter(([field, value]) => !saysTheSame(value, record[field as EventField]));
  return {
    ...record,
    ...Object.fromEntries(changed),
    ...(ticketChanges && { tickets: applyTicketEdits(record.tickets, ticketChanges) }),
  } as EventVisualsFormValues;
}
