import {
  formatEventDateTime,
  formatHomeTabEventCarouselItemDay,
  formatHomeTabEventCarouselItemDayAndTime,
  formatHomeTabEventCarouselItemTime,
  roundDateToNextMinutes,
} from './dates';

let mockTimezone: string | undefined;
jest.mock('@/platform/device/locale', () => ({ getLocalTimezone: () => mockTimezone }));

const now = new Date('2025-01-06T17:00:00Z'); // a Monday noon in New York

test.each([
  ['2025-01-06T10:00:00', '2025-01-06T10:15:00'],
  ['2025-01-06T10:15:30', '2025-01-06T10:30:00'],
  ['2025-01-06T10:59:00', '2025-01-06T11:00:00'],
])('the quarter of an hour after %s', (from, to) => {
  expect(roundDateToNextMinutes(new Date(from), 15)).toEqual(new Date(to));
});

test('the start of an event names its zone only to people elsewhere', () => {
  const start = '2025-01-05T01:30:00Z';
  mockTimezone = 'Europe/Madrid';
  expect(formatEventDateTime(start)).toBe('Sat, Jan 4th at 8:30PM (EST)');
  mockTimezone = 'America/New_York';
  expect(formatEventDateTime(start)).toBe('Sat, Jan 4th at 8:30PM');
  mockTimezone = undefined;
  expect(formatEventDateTime(start)).toBe('Sat, Jan 4th at 8:30PM');
});

const newYork = (text: string) => new Date(`${text}:00-05:00`);

test.each([
  ['2025-01-06T20:00', '2025-01-06T23:00', 'Today at 8pm'],
  ['2025-01-07T00:05', '2025-01-07T03:00', 'Tomorrow at 12:05am'],
  ['2025-01-10T20:00', '2025-01-10T23:00', 'Friday, Jan 10 at 8pm - 11pm'],
  ['2025-01-09T21:30', '2025-01-11T22:00', 'Thursday, Jan 9 - Jan 11'],
  ['2025-01-03T20:00', undefined, 'Fri, Jan 3 at 8pm'],
  ['2025-01-05T20:00', undefined, 'Yesterday at 8pm'],
  ['2025-01-13T20:00', '2025-01-13T19:00', 'Monday, Jan 13 at 8pm'],
])('the label of %s to %s is %s', (start, end, label) => {
  const endDate = end ? newYork(end) : undefined;
  expect(formatHomeTabEventCarouselItemDayAndTime(newYork(start), now, 'America/New_York', endDate)).toBe(label);
});

test('day and time alone', () => {
  const days = ['2025-01-06T20:00', '2025-01-10T20:00', '2025-01-13T20:05'].map(newYork);
  expect(days.map((day) => formatHomeTabEventCarouselItemDay(day, now))).toEqual(['Today', 'Friday', 'Mon, Jan 13']);
  expect(days.map((day) => formatHomeTabEventCarouselItemTime(day))).toEqual(['8PM', '8PM', '8:05PM']);
});
