import { useSyncExternalStore } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { saysTheSame } from '@/domain/objects';
import { moveWithEvent } from '@/domain/tickets/periods';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { findTicketEdits } from '@/features/ticket-editor/ticketEdits';

export type EventForm = UseFormReturn<EventVisualsFormValues>;
export type EventField = keyof EventVisualsFormValues;

type Sale = Pick<EventVisualsFormValues, 'startUtc' | 'endUtc' | 'timezone' | 'tickets'>;

/** The tickets of a record after the event's move to these times. The server moves them alike. */
export const ticketsAfterMove = (record: Sale, to: Omit<Sale, 'tickets'>) =>
  record.tickets?.map((ticket) => moveWithEvent(ticket, record, to));

/** What was done to the tickets themselves. */
export const findTicketEditsIn = (values: Sale, held: Sale[]) =>
  findTicketEdits(values.tickets, ...held.map((record) => ticketsAfterMove(record, values)));

/** The fields that differ from any of these records. */
export const changedFields = (values: EventVisualsFormValues, held: EventVisualsFormValues[]) =>
  (Object.keys(Object.assign({}, ...held, values)) as EventField[]).filter((field) =>
    field === 'tickets'
      ? findTicketEditsIn(values, held)
      : held.some((known) => !saysTheSame(values[field], known[field])),
  );

/** Draws the caller again when another field differs, not at every key. */
export function useChangedFields({ subscribe, getValues }: EventForm, held: EventVisualsFormValues[]) {
  const names = useSyncExternalStore(
    (callback) => subscribe({ formState: { values: true }, callback }),
    () => changedFields(getValues(), held).join(),
  );
  return (names ? names.split(',') : []) as EventField[];
}
