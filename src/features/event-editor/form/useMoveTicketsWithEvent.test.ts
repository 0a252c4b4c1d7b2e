import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { useMoveTicketsWithEvent } from './useMoveTicketsWithEvent';

const evening = Date.UTC(2099, 2, 6, 21);
const hoursLater = (hours: number) => new Date(evening + hours * 3_600_000).toISOString();

test.each([
  ['two hours later, where a period ends, and back', [2, 0]],
  ['a day later in steps of hours, and back', [8, 16, 24, 0]],
])('tickets are as before after their event has gone %s', (_, steps) => {
  const ticket = { id: 'a', name: 'Early', price: 5, validity: { validAfter: null, validBefore: hoursLater(2) } };
  const event = { _id: '', startUtc: hoursLater(0), endUtc: hoursLater(40), timezone: 'Etc/UTC', tickets: [ticket] };
  const { result } = renderHook(() => {
    const form = useForm<EventVisualsFormValues>({ defaultValues: event });
    useMoveTicketsWithEvent(form);
    return form;
  });
  for (const hours of steps) act(() => result.current.setValue('startUtc', hoursLater(hours)));
  expect(result.current.getValues()).toEqual(event);
});
