import { useSyncExternalStore } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { saysTheSame } from '@/domain/objects';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { findTicketEdits } from '@/features/ticket-editor/ticketEdits';

export type EventForm = UseFormReturn<EventVisualsFormValues>;
export type EventField = keyof EventVisualsFormValues;

/** The fields that differ from any of these records. */
export const changedFields = (values: EventVisualsFormValues, held: EventVisualsFormValues[]) =>
  (Object.keys(Object.assign({}, ...held, values)) as EventField[]).filter((field) =>
    field === 'tickets'
      ? findTicketEdits(values.tickets, ...held.map(({ tickets }) => tickets))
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
