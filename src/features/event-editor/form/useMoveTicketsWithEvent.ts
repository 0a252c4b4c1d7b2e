import { useEffect } from 'react';
import { countDaysMoved, hasPeriod, movePeriods } from '@/domain/tickets/periods';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { type EventForm, ticketsAfterMove } from './changedFields';

const TIMES = ['startUtc', 'endUtc', 'timezone'];

/** Takes the sale and validity periods of the tickets along when the event is moved. */
export function useMoveTicketsWithEvent({ subscribe, getValues, setValue }: EventForm, isNew = false) {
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
          setValue('tickets', isNew ? ticketsOfNewEvent(origin, values) : ticketsAfterMove(origin, values));
          isMoving = false;
        }
      },
    });
  }, [subscribe, getValues, setValue, isNew]);
}

/**
 * Nobody has heard of a new event yet, so all its periods go along. Only the start of its sale, which is mostly at once,
 * doesn't wait because the event is put off.
 */
function ticketsOfNewEvent(origin: EventVisualsFormValues, to: EventVisualsFormValues) {
  const moved = origin.tickets?.map((ticket) => movePeriods(ticket, origin, to));
  if (countDaysMoved(origin, to) <= 0) return moved;
  return moved?.map((ticket, index) => ({ ...ticket, onSaleUtc: origin.tickets?.[index].onSaleUtc }));
}
