import { getFormattedRecurrenceDescription } from './description';
import { moveRecurrence, moveWholeRecurrence, selectOnly } from './move';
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

test('all weekdays and the last day of a series go along when all its events move', () => {
  const recurrence = {
    startDate: '2026-10-01T21:00:00.000+02:00', // a Thursday
    ending: { hasEndDate: true, endDate: '2026-10-31T21:00:00.000+01:00' } as const,
    options: weekly({ Thursday: true, Saturday: true }),
  };
  const toFriday = { startUtc: '2026-10-02T20:00:00.000Z', timezone: 'Europe/Berlin' };
  const moved = moveWholeRecurrence(recurrence, toFriday, '2026-11-01T21:00:00.000Z');
  expect(moved.startDate).toBe('2026-10-02T22:00:00.000+02:00');
  expect(getFormattedRecurrenceDescription(moved)).toBe('Every week on Sunday and Friday until Nov 1, 2026');
});
