/*
 * Checks that ticket periods follow the event's start and come back unchanged when it does.
 * openForm mounts a real form with the hook under test, and the tests move the start in hours
 * relative to one fixed evening.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { useMoveTicketsWithEvent } from './useMoveTicketsWithEvent';

/**
 * Months count from zero, so this is 6 March 2099 at 21:00 UTC.
 */
const evening = Date.UTC(2099, 2, 6, 21);
const hoursLater = (hours: number) => new Date(evening + hours * 3_600_000).toISOString();

function openForm(ticket: EditorTicket, isNew?: boolean) {
  const event = { _id: '', startUtc: hoursLater(0), endUtc: hoursLater(40), timezone: 'Etc/UTC', tickets: [ticket] };
  const { result } = renderHook(() => {
    const form = useForm<EventVisualsFormValues>({ defaultValues: event });
    // A new event passes no record, so its tickets can count only from the form's own values.
    useMoveTicketsWithEvent(form, isNew ? undefined : event);
    return form;
  });
  const values = () => result.current.getValues();
  const start = (hours: number) => act(() => result.current.setValue('startUtc', hoursLater(hours)));
  // The current ticket is spread over the original one, so periods that have moved survive the
  // change of price. Setting tickets also gives the hook a new origin.
  const price = (price: number) =>
    act(() => result.current.setValue('tickets', [{ ...ticket, ...values().tickets?.[0], price }]));
  return { event, start, price, values };
}

// The validity ends at hour 2. The first case puts the start exactly there, and the second passes
// it in several steps. Both end at 0, where the whole form must equal the event.
test.each([
  ['two hours later, where a period ends, and back', [2, 0]],
  ['a day later in steps of hours, and back', [8, 16, 24, 0]],
])('tickets are as before after their event has gone %s', (_, steps) => {
  const validity = { validAfter: null, validBefore: hoursLater(2) };
  const { event, start, values } = openForm({ id: 'a', name: 'Early', price: 5, validity });
  for (const hours of steps) start(hours);
  expect(values()).toEqual(event);
});

// The sale ends two hours before the start, so moving the start to -2 makes both coincide. The
// price change then makes those values the new origin, and only counting from the record brings
// the old end back.
test('a sale that nobody has touched is as before when its event began at its end for a while, and its price changed then', () => {
  const sale = { onSaleUtc: hoursLater(-80), endSaleUtc: hoursLater(-2) };
  const { start, price, values } = openForm({ id: 'a', name: 'Early', price: 5, ...sale });
  start(-2);
  price(7);
  start(0);
  expect(values().tickets).toMatchObject([{ price: 7, ...sale }]);
});

// The sale's end moves from 0 to 24 with the start, while its opening at -100 stays.
test('the tickets of a new event go with it as those of a saved one', () => {
  const sale = { onSaleUtc: hoursLater(-100), endSaleUtc: hoursLater(0) };
  const { start, values } = openForm({ id: 'a', name: 'Early', price: 5, ...sale }, true);
  start(24);
  expect(values().tickets).toMatchObject([{ ...sale, endSaleUtc: hoursLater(24) }]);
});
