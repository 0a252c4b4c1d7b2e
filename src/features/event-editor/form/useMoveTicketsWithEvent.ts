import { useEffect } from 'react';
import { hasPeriod } from '@/domain/tickets/periods';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { type EventForm, ticketsAfterMove } from './changedFields';

const timesOf = ({ startUtc, endUtc, timezone }: EventVisualsFormValues) => ({ startUtc, endUtc, timezone });

/** Takes the sale and validity periods of the tickets along when the event is moved. */
export function useMoveTicketsWithEvent({ subscribe, getValues, setValue }: EventForm) {
  useEffect(() => {
    let before = timesOf(getValues());
    return subscribe({
      formState: { values: true },
      callback: ({ name, values }) => {
        const from = before;
        before = timesOf(values);
        // A reset names no field: it brings a record whose tickets are in place.
        if (!name || !(name in before) || !values.tickets?.some(hasPeriod)) return;
        setValue('tickets', ticketsAfterMove({ ...from, tickets: values.tickets }, before));
      },
    });
  }, [subscribe, getValues, setValue]);
}
