import { getEventPageDateDisplay } from './eventDateLine';
import { DateFilterMetadata, getDateRangeFromDateFilter, getIsDateFilterEnabled } from './filters';
import { formatDate } from './format';
import {
  formatEventPlaylistDate,
  getAbbreviatedDateTimeString,
  getPastTimeAbbreviation,
  getThisDayOfWeekOrDate,
} from './relativeDates';
import { dateInZone, getTimezoneInformation } from './timezones';

const at = (text: string) => new Date(`${text}Z`);
const NOON = at('2025-06-11T12:00'); // a Wednesday
const readable = (text: string) => text.replaceAll('\u00A0', '_');

test.each([
  ['short', ['2025-03-07T21:00Z', '2025-03-07T23:30Z', 'Europe/London', true], 'Fri,_Mar_7_at_9:00_PM - 11:30_PM'],
  ['long', ['2025-03-07T21:00Z', '2025-03-08T09:00Z', 'UTC', true], 'Fri,_Mar_7_at_9:00_PM - Sat,_Mar_8_at_9:00_AM'],
  ['almost long', ['2025-03-07T21:00Z', '2025-03-08T08:59Z', 'UTC', true], 'Fri,_Mar_7_at_9:00_PM - 8:59_AM'],
  ['series', ['2025-03-07T21:00Z', '2025-04-07T21:00Z', 'UTC', true, false], 'Fri,_Mar_7 - Mon,_Apr_7'],
  ['without its end', ['2025-03-07T21:00Z', '2025-03-07T23:30Z', 'UTC', false], 'Fri,_Mar_7_at_9:00_PM'],
  [
    'over New Year',
    ['2025-12-31T22:00Z', '2026-01-01T12:00Z', 'UTC', true],
    'Wed,_Dec_31_at_10:00_PM - Thu,_Jan_1,_2026_at_12:00_PM',
  ],
  ['elsewhere', ['2025-03-08T02:00Z', '2025-03-08T03:00Z', 'America/New_York', false], 'Fri,_Mar_7_at_9:00_PM (EST)'],
  [
    'at home in summer',
    ['2025-07-04T20:00Z', '2025-07-04T21:00Z', 'Europe/London', false],
    'Fri,_Jul_4_at_9:00_PM (GMT+1)',
  ],
] as const)('the date line of an event: %s', (_, [start, end, timezone, showEnd, includeTime], expected) => {
  const now = at('2025-03-01T12:00');
  expect(readable(getEventPageDateDisplay(start, end, timezone, now, showEnd, includeTime))).toBe(expected);
});

test.each([
  ['2025-06-11T18:59', 'today', 'Today_– 6:59PM'],
  ['2025-06-11T19:00', 'tonight', 'Tonight_– 7PM'],
  ['2025-06-12T02:59', 'tonight', 'Tonight_– 2:59AM'],
  ['2025-06-12T03:00', 'tomorrow', 'Tmrw_– 3AM'],
  ['2025-06-17T21:05', 'this Tuesday', 'Tue_– 9:05PM'],
  ['2025-06-18T21:00', 'on Jun. 18th', 'Jun_18_– 9PM'],
  ['2025-06-10T21:00', 'on Jun. 10th', 'Jun_10_– 9PM'],
  ['2026-07-02T21:00', 'on Jul. 2nd, 2026', 'Jul_02_– 9PM'],
])('%s reads "%s" and "%s"', (date, phrase, short) => {
  expect(getThisDayOfWeekOrDate(at(date), NOON)).toBe(phrase);
  expect(readable(getAbbreviatedDateTimeString(at(date), NOON))).toBe(short.replaceAll(' ', '_'));
});

test('days are those of the date’s own zone, which is named where it differs', () => {
  const now = at('2025-06-11T23:30');
  const inTokyo = dateInZone(at('2025-06-12T01:00'), 'Asia/Tokyo');
  expect(readable(getAbbreviatedDateTimeString(inTokyo, now))).toBe('Today_–_10AM (GMT+9)');
  expect(readable(getAbbreviatedDateTimeString(at('2025-07-04T21:00'), now, { ordinalDays: true }))).toBe('Jul_4th_');
  expect(formatEventPlaylistDate(at('2025-12-01T02:00'), 'America/New_York', now)).toEqual({
    day: 'Nov 30',
    time: '9:00PM',
    timezoneAbbr: 'EST',
  });
});

test('an iPhone that shows 24 hours names the zone too', () => {
  const { DateTimeFormat } = Intl;
  const as24Hours = (locale?: string, options?: object) => new DateTimeFormat(locale, { ...options, hourCycle: 'h23' });
  const formats = jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(as24Hours as typeof DateTimeFormat);
  expect(formatDate(dateInZone('2025-03-08T02:00Z', 'America/New_York'), 'h A z')).toBe('9 PM EST');
  formats.mockRestore();
});

test('the age of notifications', () => {
  const dates = ['2025-06-11T00:00', '2025-06-10T23:59', '2025-06-04T12:01', '2025-06-04T12:00', '2025-05-12T12:00'];
  const ages = ['Today', 'Yesterday', 'Last 7 Days', 'Last 30 Days', 'Older'];
  expect(dates.map((date) => getPastTimeAbbreviation(at(date), NOON))).toEqual(ages);
});

describe('date filters', () => {
  const rangeOf = (preset: keyof typeof DateFilterMetadata, now: string) => {
    const range = getDateRangeFromDateFilter({ type: 'preset', preset }, at(now));
    return [range?.from, range?.to].map((date) => date?.toISOString().slice(0, 16));
  };

  test.each([
    ['2025-01-31T12:00', 'this_month', '2025-01-31T12:00', '2025-02-28T23:59'],
    ['2025-06-11T12:00', 'tonight', '2025-06-11T12:00', '2025-06-12T02:59'],
    ['2025-06-15T12:00', 'this_weekend', '2025-06-20T00:00', '2025-06-22T00:00'], // a Sunday
    ['2025-06-14T12:00', 'this_weekend', '2025-06-13T00:00', '2025-06-15T00:00'], // a Saturday
    ['2024-11-05T12:00', 'thanksgiving', '2024-11-26T00:00', '2024-11-28T00:00'], // November 1 is a Friday
    ['2025-11-05T12:00', 'thanksgiving', '2025-11-25T00:00', '2025-11-27T00:00'], // November 1 is a Saturday
    ['2025-11-05T12:00', 'new_years', '2025-12-30T00:00', '2026-01-01T00:00'],
  ] as const)('on %s, %s', (now, preset, from, to) => {
    expect(rangeOf(preset, now)).toEqual([from, to]);
  });

  test('holidays are offered in their season', () => {
    const offeredOn = (now: string) =>
      Object.values(DateFilterMetadata).filter((preset) => getIsDateFilterEnabled(preset, at(now))).length - 3;
    const days = ['2025-10-31T12:00', '2025-11-02T12:00', '2025-11-27T12:00', '2025-11-28T12:00', '2026-01-01T12:00'];
    expect(days.map(offeredOn)).toEqual([0, 2, 2, 1, 0]);
  });
});

test('patterns', () => {
  const date = dateInZone(at('2025-03-08T02:05:09'), 'America/New_York');
  const texts = ['M/D/YY hh:mm a', 'YYYYMMDDTHHmmss', "[It's] dddd, MMMM Do", 'Z (z)'].map((pattern) =>
    formatDate(date, pattern),
  );
  expect(texts).toEqual(['3/7/25 09:05 pm', '20250307T210509', "It's Friday, March 7th", '-05:00 (EST)']);
});

test('the names of time zones', () => {
  const names = ['America/Indiana/Indianapolis', 'Europe/Rome', 'America/New_York', 'UTC'];
  expect(names.map((name) => getTimezoneInformation(name).friendlyName)).toEqual([
    'Indiana (East)',
    'Rome',
    'Eastern Time (US & Canada)',
    '',
  ]);
});
