import { useEffect } from 'react';
import { saysTheSame } from '@/domain/objects';
import { hasPeriod, moveWithEvent } from '@/domain/tickets/periods';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import type { EventForm } from './changedFields';

const TIMES = ['startUtc', 'endUtc', 'timezone'];

/** Takes the sale and validity periods of the tickets along when the event is moved. A new event has no record yet. */
export function useMoveTicketsWithEvent(
  { subscribe, getValues, setValue }: EventForm,
  record?: EventVisualsFormValues,
) {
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
          setValue('tickets', moveTickets(origin, values, record));
          isMoving = false;
        }
      },
    });
  }, [subscribe, getValues, setValue, record]);
}

const periodsOf = ({ onSaleUtc, endSaleUtc, validity }: EditorTicket) => ({ onSaleUtc, endSaleUtc, validity });

/**
 * Periods that nobody has touched count from the record, as on the server. Two moves can take them elsewhere than one,
 * and the difference would be saved as an edit.
 */
const moveTickets = (origin: EventVisualsFormValues, to: EventVisualsFormValues, record?: EventVisualsFormValues) =>
  origin.tickets?.map((ticket) => {
    const saved = record?.tickets?.find(({ id }) => id && id === ticket.id);
    const isUntouched =
      record && saved && saysTheSame(periodsOf(moveWithEvent(saved, record, origin)), periodsOf(ticket));
    return isUntouched
      ? { ...ticket, ...periodsOf(moveWithEvent(saved, record, to)) }
      : moveWithEvent(ticket, origin, to);
  });
