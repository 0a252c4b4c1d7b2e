import { calculateNumberOfOccurences, getAllDatesForSeries, getAllowedRulesBySelectedDate } from './dates';
import { getFormattedRecurrenceDescription } from './description';
import type { EventRecurrence } from './schema';
import { RefinedEventRecurrence } from './validation';

// Friday, 30 January 2026, 9 PM in New York: late enough for another day in UTC.
const startDate = '2026-01-30T21:00:00.000-05:00';
const fiveTimes = { hasEndDate: false, nOccurrences: 5 } as const;
const series = (recurrence: Partial<EventRecurrence>): EventRecurrence => ({
  startDate,
  ending: fiveTimes,
  options: { type: 'Daily' },
  ...recurrence,
});

test.each([
  [{}, 'Every day for 5 events', '01-31 02-01 02-02 02-03 02-04'],
  [
    { every: 2, options: { type: 'Weekly', selectedDays: { Monday: true, Friday: true, Sunday: false } } },
    'Every 2 weeks on Monday and Friday for 5 events',
    '01-31 02-10 02-14 02-24 02-28',
  ],
  [
    { options: { type: 'Monthly', options: { recurOnSelectedDate: true } } },
    'Every month on the 30th for 5 events',
    '01-31 03-31 05-01 05-31 07-01',
  ],
  [
    { options: { type: 'Monthly', options: { recurOnSelectedDate: false, dayOfWeek: 'Friday', rule: 'Last' } } },
    'Every month on the last Friday for 5 events',
    '01-31 02-28 03-28 04-25 05-30',
  ],
  [
    {
      startDate: '2027-02-28T10:00:00Z',
      options: { type: 'Annual', options: { recurOnSelectedDate: true, lastDayOfMonth: true } },
    },
    'Every year on the last day of February for 5 events',
    '02-28 02-29 02-28 02-28 02-28',
  ],
] as [Partial<EventRecurrence>, string, string][])('%j', (recurrence, description, days) => {
  const value = series(recurrence);
  expect(RefinedEventRecurrence.parse(value)).toEqual(value);
  expect(getFormattedRecurrenceDescription(value)).toBe(description);
  const dates = getAllDatesForSeries(value, 'America/New_York');
  expect(dates.map((date) => date.toISOString().slice(5, 10)).join(' ')).toBe(days);
});

test('events keep their time of day when the clocks change', () => {
  const weekly = series({
    options: { type: 'Weekly', selectedDays: { Friday: true } },
    startDate: '2026-03-06T21:00:00-05:00',
  });
  const times = getAllDatesForSeries(weekly, 'America/New_York').map((date) => date.toISOString().slice(5, 16));
  expect(times.slice(0, 2)).toEqual(['03-07T02:00', '03-14T01:00']);
});

test('only the day without its hour changes the hour of an event', () => {
  const nightly = series({
    options: { type: 'Weekly', selectedDays: { Saturday: true, Sunday: true } },
    startDate: '2026-02-08T02:00:00-05:00', // the clocks go forward on 8 March
    ending: { hasEndDate: false, nOccurrences: 10 },
  });
  const hours = getAllDatesForSeries(nightly, 'America/New_York').map((date) => date.toISOString().slice(5, 13));
  expect(hours.slice(6)).toEqual(['03-01T07', '03-07T07', '03-08T07', '03-14T06']);
});

test('a series that ends on the date of its last event has as many events', () => {
  const byCount = series({});
  const last = getAllDatesForSeries(byCount).at(-1) as Date;
  const endDates = [last.toISOString(), '2026-02-03T00:00:00-05:00'];
  const counts = endDates.map((endDate) =>
    calculateNumberOfOccurences({ ...byCount, ending: { hasEndDate: true, endDate } }),
  );
  expect(counts).toEqual([5, 5]);
});

test.each([
  ['one event', { ending: { hasEndDate: false, nOccurrences: 1 } }, 'ending', 'There must be at least two events.'],
  [
    'an end before the start',
    { ending: { hasEndDate: true, endDate: '2026-01-01T00:00:00Z' } },
    'ending',
    'There must be at least two events.',
  ],
  [
    'too many events',
    { ending: { hasEndDate: false, nOccurrences: 1e9 } },
    'ending',
    'A series can have at most 365 events.',
  ],
  ['no interval', { every: 0 }, 'options', 'Events must repeat at an interval of at least 1.'],
  ['an endless interval', { every: 1e9 }, 'options', 'Events must repeat at an interval of at most 99.'],
  [
    'no day',
    { options: { type: 'Weekly', selectedDays: { Monday: false } } },
    'options',
    'Choose at least one day of the week.',
  ],
  [
    'an unknown day',
    { options: { type: 'Weekly', selectedDays: { Monday: true, Funday: true } } },
    'options',
    expect.any(String),
  ],
] as [string, Partial<EventRecurrence>, string, string][])(
  'refuses %s, and still counts and describes it',
  (_, recurrence, part, message) => {
    const value = series(recurrence);
    const issue = RefinedEventRecurrence.safeParse(value).error?.issues[0];
    expect([issue?.path[0], issue?.message]).toEqual([part, message]);
    expect(calculateNumberOfOccurences(value)).toBeGreaterThanOrEqual(1);
    expect(getFormattedRecurrenceDescription(value)).toMatch(/^Every /);
  },
);

test('takes the days of a week as a map too', () => {
  const selectedDays = new Map([['Friday', true]]);
  const parsed = RefinedEventRecurrence.parse({ ...series({}), options: { type: 'Weekly', selectedDays } });
  expect(parsed.options).toEqual({ type: 'Weekly', selectedDays: { Friday: true } });
});

test('the weeks by which a date can be named', () => {
  const rulesOf = (day: string) => getAllowedRulesBySelectedDate(`${day}T23:00:00-05:00`, 'Monthly');
  expect(['2025-03-31', '2025-03-24', '2025-02-17'].map(rulesOf)).toEqual([
    ['Last'],
    ['Second to Last'],
    ['Third', 'Second to Last'],
  ]);
  expect(getAllowedRulesBySelectedDate(startDate, 'Weekly')).toEqual([]);
});
