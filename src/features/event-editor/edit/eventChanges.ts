import { newObjectId } from '@/domain/ids';
import { mergeLists, saysTheSame } from '@/domain/objects';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { applyTicketEdits, type TicketEdits } from '@/features/ticket-editor/ticketEdits';
import { changedFields, type EventField, findTicketEditsIn, ticketsAfterMove } from '../form/changedFields';

/** What one organizer has changed in an event. Of lists and of the venue only what was done to them. */
export type EventChanges = Omit<Partial<EventVisualsFormValues>, 'tickets' | 'venue'> & {
  ticketChanges?: TicketEdits;
  venue?: Partial<EventVisualsFormValues['venue']>;
  lineupBefore?: EventVisualsFormValues['lineup'];
};

const CAN_BE_CLEARED: EventField[] = [
  'song',
  'youtubeLink',
  'lineup',
  'description',
  'shortDescription',
  'displayGroupName',
  'displayGroupImage',
];

/** A new ticket gets its id here: sent again without one, it would become another ticket. */
export const withTicketIds = (values: EventVisualsFormValues): EventVisualsFormValues =>
  values.tickets?.some(({ id }) => !id)
    ? { ...values, tickets: values.tickets.map((ticket) => ({ ...ticket, id: ticket.id ?? newObjectId() })) }
    : values;

type Venue = Partial<NonNullable<EventVisualsFormValues['venue']>>;

const changedParts = (venue: Venue = {}, ...held: (Venue | undefined)[]): Venue =>
  Object.fromEntries(
    (Object.keys(venue) as (keyof Venue)[])
      .filter((part) => held.some((known) => !saysTheSame(venue[part], known?.[part])))
      .map((part) => [part, venue[part]]),
  );

/** `held` are the records that the server may have: after a lost answer there is more than one. */
export function findChanges(values: EventVisualsFormValues, held: EventVisualsFormValues[]): EventChanges {
  const toSend = (field: EventField) => {
    if (field === 'tickets') return { ticketChanges: findTicketEditsIn(values, held) };
    if (field === 'venue') return { venue: changedParts(values.venue, ...held.map(({ venue }) => venue)) };
    const value = CAN_BE_CLEARED.includes(field) ? values[field] || null : (values[field] ?? undefined);
    return { [field]: value, ...(field === 'lineup' && { lineupBefore: held[0].lineup ?? [] }) };
  };
  return Object.assign({}, ...changedFields(values, held).map(toSend));
}

/** The record with the changes on top of it. */
export function applyChanges(record: EventVisualsFormValues, changes: EventChanges): EventVisualsFormValues {
  const { ticketChanges, venue, lineup, lineupBefore, ...fields } = changes;
  const changed = Object.entries(fields).filter(([field, value]) => !saysTheSame(value, record[field as EventField]));
  const edited = { ...record, ...Object.fromEntries(changed) };
  const tickets = ticketsAfterMove(record, edited);
  return {
    ...edited,
    ...(venue && { venue: { name: '', address: '', ...record.venue, ...venue } }),
    ...(lineupBefore && { lineup: mergeLists(lineup ?? [], lineupBefore, record.lineup ?? []) }),
    tickets: ticketChanges ? applyTicketEdits(tickets, ticketChanges) : tickets,
  };
}
