import { useEffect } from 'react';
import { hasPeriod } from '@/domain/tickets/periods';
import { type EventForm, ticketsAfterMove } from './changedFields';

const TIMES = ['startUtc', 'endUtc', 'timezone'];

/** Takes the sale and validity periods of the tickets along when the event is moved. */
export function useMoveTicketsWithEvent({ subscribe, getValues, setValue }: EventForm) {
  useEffect(() => {
    // Each move counts from where the tickets were last set. Counted from the move before, a period that the event's
    // start has met on its way would go on with it.
    let origin = getValues();
    let isMoving = false;
    return subscribe({
      formState: { values: true },
      callback: ({ name, values }) => {
        if (isMoving) return;
        // A reset names no field: it brings a record whose tickets are in place.
        if (!name || name === 'tickets') origin = values;
        else if (TIMES.includes(name) && origin.tickets?.some(hasPeriod)) {
          isMoving = true;
          setValue('tickets', ticketsAfterMove(origin, values));
          isMoving = false;
        }
      },
    });
  }, [subscribe, getValues, setValue]);
}
