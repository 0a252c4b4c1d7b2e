import { moveRecurrence, selectOnly } from './move';
import type { RecurrenceOptions } from './schema';

const weekly = (selectedDays: object): RecurrenceOptions => ({ type: 'Weekly', selectedDays });
const monthly = (options: object) => ({ type: 'Monthly', options }) as RecurrenceOptions;

// From Friday, 31 July, to a Thursday in Los Angeles that is Friday already in New York.
test.each([
  [weekly({ Friday: true }), weekly(selectOnly(4))],
  [weekly({ Friday: true, Monday: true }), weekly({ Friday: true, Monday: true })],
  [
    monthly({ recurOnSelectedDate: true, lastDayOfMonth: true }),
    monthly({ recurOnSelectedDate: true, lastDayOfMonth: false }),
  ],
  [
    monthly({ recurOnSelectedDate: false, dayOfWeek: 'Friday', rule: 'Last' }),
    monthly({ recurOnSelectedDate: false, dayOfWeek: 'Thursday', rule: 'First' }),
  ],
])('%j follows its start', (options, moved) => {
  const ending = { hasEndDate: false, nOccurrences: 5 } as const;
  const recurrence = { startDate: '2026-07-31T21:00:00.000-04:00', ending, options };
  expect(moveRecurrence(recurrence, '2026-08-07T05:00:00.000Z', 'America/Los_Angeles')).toEqual({
    startDate: '2026-08-06T22:00:00.000-07:00',
    ending,
    options: moved,
  });
});
