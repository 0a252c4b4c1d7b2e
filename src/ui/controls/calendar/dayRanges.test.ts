import { endOfDay } from 'date-fns';
import { getDateMarkings, rangeAfterTap } from './dayRanges';

const day = (date: number, hour = 0) => new Date(2031, 2, date, hour);
const days = (first: number, last = first) => ({ from: day(first), to: endOfDay(day(last)) });

test.each([
  ['nothing chosen', undefined, '2031-03-10', days(10)],
  ['a later day', days(10), '2031-03-14', days(10, 14)],
  ['the same day', days(10), '2031-03-10', days(10)],
  ['the day of a range that starts in the afternoon', { ...days(10), from: day(10, 15) }, '2031-03-10', days(10)],
  ['an earlier day', days(10), '2031-03-08', days(8)],
  ['any day after a range', days(10, 14), '2031-03-20', days(20)],
])('a tap on %s', (_, range, tapped, next) => expect(rangeAfterTap(tapped, range)).toEqual(next));

test('every day of a range is marked, whatever the hours of its ends', () => {
  const markings = getDateMarkings({ from: day(10, 15), to: day(12, 10) }, '#ffcc00');
  expect(Object.entries(markings).map(([date, { selected }]) => [date, !!selected])).toEqual([
    ['2031-03-10', true],
    ['2031-03-11', false],
    ['2031-03-12', true],
  ]);
});
