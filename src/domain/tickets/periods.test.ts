import { instantAtWallClock } from '../dates/timezones';
import { DAY_MS } from '../units';
import { countDays, isReversed, movePeriods, moveTime, moveWithEvent } from './periods';

const NEW_YORK = 'America/New_York';
const at = (startUtc: string, endUtc: string, timezone = NEW_YORK) => ({ startUtc, endUtc, timezone });

/** Friday, 9 PM to 2 AM, two days before the clocks go forward. */
const event = at('2099-03-07T02:00:00.000Z', '2099-03-07T07:00:00.000Z');
const ticket = {
  name: 'Early',
  onSaleUtc: '2099-02-01T17:00:00.000Z', // noon
  endSaleUtc: event.startUtc,
  validity: { validAfter: '2099-03-07T03:00:00.000Z', validBefore: event.endUtc }, // from 10 PM
};
const periods = (onSaleUtc: string, endSaleUtc: string, validAfter: string, validBefore: string) => ({
  name: 'Early',
  onSaleUtc,
  endSaleUtc,
  validity: { validAfter, validBefore },
});

test.each([
  [
    'a week later, in summer time',
    at('2099-03-14T01:00:00.000Z', '2099-03-14T06:00:00.000Z'),
    periods(
      '2099-02-08T17:00:00.000Z',
      '2099-03-14T01:00:00.000Z',
      '2099-03-14T02:00:00.000Z',
      '2099-03-14T06:00:00.000Z',
    ),
  ],
  [
    'in Auckland, at the same time of day',
    at('2099-03-06T08:00:00.000Z', '2099-03-06T13:00:00.000Z', 'Pacific/Auckland'),
    periods(
      '2099-01-31T23:00:00.000Z',
      '2099-03-06T08:00:00.000Z',
      '2099-03-06T09:00:00.000Z',
      '2099-03-06T13:00:00.000Z',
    ),
  ],
  [
    'an hour earlier, as long as before: who may come from 10 PM still may',
    at('2099-03-07T01:00:00.000Z', event.endUtc),
    periods(ticket.onSaleUtc, '2099-03-07T01:00:00.000Z', ticket.validity.validAfter, event.endUtc),
  ],
  [
    'at 8 AM of the same day, as somebody may have typed by mistake',
    at('2099-03-06T13:00:00.000Z', event.endUtc),
    periods(ticket.onSaleUtc, '2099-03-06T13:00:00.000Z', ticket.validity.validAfter, event.endUtc),
  ],
])('the periods of a ticket go with an event that takes place %s, and come back with it', (_, moved, expected) => {
  expect(movePeriods(ticket, event, moved)).toEqual(expected);
  expect(movePeriods(expected, moved, event)).toEqual(ticket);
});

type Clock = [month: number, day: number, hour: number];
const clock = ([month, day, hour]: Clock, timezone = NEW_YORK) =>
  instantAtWallClock([2099, month - 1, day, hour, 0], timezone).toISOString();
/** Five hours long. */
const night = ([month, day, hour]: Clock, timezone = NEW_YORK) =>
  at(clock([month, day, hour], timezone), clock([month, day, hour + 5], timezone), timezone);
const now = Date.parse(clock([2, 20, 12]));

type Sale = { start?: Clock; end?: Clock };

test.each<[string, Clock, Clock, Sale, Sale]>([
  ['an early bird that is over stays over', [3, 8, 21], [3, 15, 21], { end: [2, 19, 12] }, { end: [2, 19, 12] }],
  ['a presale keeps the days that it has left', [3, 8, 21], [3, 1, 21], { end: [2, 23, 12] }, { end: [2, 23, 12] }],
  ['it keeps them also past the event', [3, 8, 21], [2, 22, 21], { end: [2, 23, 12] }, { end: [2, 23, 12] }],
  ['an announced start stays', [3, 8, 21], [3, 15, 21], { start: [3, 1, 12] }, { start: [3, 1, 12] }],
  ['it stays two days before the new night', [3, 8, 21], [3, 3, 21], { start: [3, 1, 21] }, { start: [3, 1, 21] }],
  ['it goes along if it would come later', [3, 8, 21], [3, 3, 20], { start: [3, 1, 21] }, { start: [2, 24, 21] }],
  ['an early bird outlasts a wrong date', [3, 1, 21], [3, 10, 21], { end: [3, 4, 3] }, { end: [3, 4, 3] }],
  ['a sale until after a shortened night goes along', [3, 1, 21], [3, 5, 21], { end: [3, 4, 2] }, { end: [3, 8, 2] }],
  [
    'two days before are counted from the night, though a clock change makes them 49 hours',
    [11, 1, 21],
    [11, 8, 21],
    { end: [10, 30, 21] },
    { end: [11, 6, 21] },
  ],
  ['an hour more is not', [11, 1, 21], [11, 8, 21], { end: [10, 30, 20] }, { end: [10, 30, 20] }],
  [
    'a sale at the door goes along',
    [3, 8, 21],
    [3, 15, 22],
    { start: [3, 8, 21], end: [3, 9, 1] },
    { start: [3, 15, 22], end: [3, 16, 1] },
  ],
  [
    'a sale that has begun goes on',
    [2, 21, 21],
    [2, 28, 21],
    { start: [2, 20, 12], end: [2, 21, 21] },
    { start: [2, 20, 12], end: [2, 28, 21] },
  ],
  [
    'one that has not begins later',
    [2, 21, 21],
    [2, 28, 21],
    { start: [2, 20, 13], end: [2, 21, 21] },
    { start: [2, 27, 13], end: [2, 28, 21] },
  ],
  [
    'a sale on the day keeps its length',
    [3, 9, 21],
    [3, 9, 11],
    { start: [3, 9, 12], end: [3, 9, 21] },
    { start: [3, 9, 2], end: [3, 9, 11] },
  ],
])('when an event moves, %s', (_, from, to, sale, expected) => {
  const sold = ({ start, end }: Sale) => ({
    ...(start && { onSaleUtc: clock(start) }),
    ...(end && { endSaleUtc: clock(end) }),
  });
  expect(moveWithEvent(sold(sale), night(from), night(to), now)).toEqual(sold(expected));
});

test('no move leaves a period that ends before it begins', () => {
  const from = night([3, 8, 21]);
  const times = [-30, -17, -3, -2.1, -2, -1, -0.2, 0, 0.1, 5 / 24, 1].map((days) =>
    new Date(Date.parse(from.startUtc) + days * DAY_MS).toISOString(),
  );
  const zones = [NEW_YORK, 'Pacific/Honolulu', 'Pacific/Auckland'];
  const moves = [1, 5, 6, 7, 8, 15].flatMap((day) =>
    [9, 19, 21, 24].flatMap((hour) => zones.map((zone) => night([3, day, hour], zone))),
  );
  const past = night([2, 1, 21]);
  for (const to of [...moves, past]) {
    for (const [index, start] of times.entries()) {
      for (const end of times.slice(index)) {
        const validity = { validAfter: start, validBefore: end };
        const moved = moveWithEvent({ onSaleUtc: start, endSaleUtc: end, validity }, from, to, now);
        const periods = [moved.onSaleUtc, moved.endSaleUtc, moved.validity.validAfter, moved.validity.validBefore];
        if (isReversed(periods[0], periods[1]) || isReversed(periods[2], periods[3]))
          throw new Error(`${start} to ${end}, moved to ${to.startUtc}: ${periods}`);
      }
    }
  }
});

test.each([
  [21, 25, 0],
  [21, 33, 1],
  [9, 21, 0],
  [4, 6, 0],
  [1, 23, 1],
  [21, 7 * 24 + 21, 7],
])('an event that goes from hour %d to hour %d goes %d days', (from, to, days) => {
  const clocks = [from, to].map((hour) => Date.UTC(2099, 2, 6, hour));
  expect([countDays(clocks[0], clocks[1]), countDays(clocks[1], clocks[0])]).toEqual([days, days ? -days : 0]);
});

test('a time in the hour that comes twice stays the one that was set, unless its day or zone has changed', () => {
  const secondHalfPastOne = '2099-11-01T06:30:00.000Z';
  const end = { startUtc: '2099-11-01T05:00:00.000Z', timezone: NEW_YORK };
  const isMoved = (to: object) => moveTime(secondHalfPastOne, end, { ...end, ...to }) !== secondHalfPastOne;
  expect(isMoved({})).toBe(false);
  expect(isMoved({ startUtc: '2099-11-01T04:00:00.000Z' })).toBe(false);
  expect(isMoved({ startUtc: '2099-11-08T06:00:00.000Z' })).toBe(true);
  expect(isMoved({ timezone: 'America/Los_Angeles' })).toBe(true);
});
