import { dequal } from 'dequal';
import { useSyncExternalStore } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';

export type EventForm = UseFormReturn<EventVisualsFormValues>;
export type EventField = keyof EventVisualsFormValues;

/** Of a ticket: they come and go without anybody's doing. */
const NOT_EDITED = new Set([
  'rawPrice',
  'grossPrice',
  'totalPrice',
  'activeWaitlistedTicketsCount',
  'activeTicketReleasesCount',
  'closed',
  'priceHidden',
]);

/** The value without the many ways of saying nothing. */
function essence(value: unknown): unknown {
  if (Array.isArray(value)) return value.length ? Array.from(value, essence) : undefined;
  if (!value || typeof value !== 'object') return value || value === 0 ? value : undefined;
  const fields = Object.entries(value)
    .map(([name, field]) => [name, NOT_EDITED.has(name) ? undefined : essence(field)])
    .filter(([, field]) => field !== undefined);
  return fields.length ? Object.fromEntries(fields) : undefined;
}

export const changedFields = (values: EventVisualsFormValues, known: EventVisualsFormValues) =>
  (Object.keys({ ...known, ...values }) as EventField[]).filter(
    (field) => !dequal(essence(values[field]), essence(known[field])),
  );

/** Draws the caller again when another field differs, not at every key. */
export function useChangedFields({ subscribe, getValues }: EventForm, known: EventVisualsFormValues) {
  const names = useSyncExternalStore(
    (callback) => subscribe({ formState: { values: true }, callback }),
    () => changedFields(getValues(), known).join(),
  );
  return (names ? names.split(',') : []) as EventField[];
}
