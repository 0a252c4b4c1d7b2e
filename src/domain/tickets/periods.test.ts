import { instantAtWallClock } from '../dates/timezones';
import { DAY_MS } from '../units';
import { countDays, isReversed, movePeriods, moveWithEvent } from './periods';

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

test('a ticket for the hours after an event goes on counting from its end', () => {
  const afterwards = (validAfter: string) => ({ validity: { validAfter } });
  const earlier = at('2099-03-07T00:00:00.000Z', event.endUtc);
  expect(movePeriods(afterwards(event.endUtc), event, earlier)).toEqual(afterwards(event.endUtc));
});

type Clock = [month: number, day: number, hour: number];
const clock = ([month, day, hour]: Clock, timezone = NEW_YORK) =>
  instantAtWallClock([2099, month - 1, day, hour, 0], timezone).toISOString();
/** Five hours long. */
const night = ([month, day, hour]: Clock, timezone = NEW_YORK) =>
  at(clock([month, day, hour], timezone), clock([month, day, hour + 5], timezone), timezone);

test.each([
  ['9 PM to 6 PM', 21, 18, [21, 24], [18, 24]],
  ['noon to 1 PM', 12, 13, [12, 14], [13, 14]],
  ['noon to 2 PM', 12, 14, [12, 14], [14, 16]],
  ['noon to 8 PM', 12, 20, [13, 14], [21, 22]],
  ['8 PM to noon', 20, 12, [20, 24], [12, 24]],
])('an event that moves from %s sends nobody away before the hour on their ticket', (_, from, to, hours, moved) => {
  const during = ([start, end]: number[]) => ({
    onSaleUtc: clock([3, 1, 9]),
    endSaleUtc: clock([3, 8, end]),
    validity: { validAfter: clock([3, 8, start]), validBefore: clock([3, 8, end]) },
  });
  expect(movePeriods(during(hours), night([3, 8, from]), night([3, 8, to]))).toEqual(during(moved));
});

test('a ticket that was good until an hour of its night lets people in after two moves, too', () => {
  const untilNine = { validity: { validBefore: clock([3, 8, 21]) } };
  const [evening, afternoon, late] = [20, 13, 22].map((hour) => night([3, 8, hour]));
  const moved = movePeriods(movePeriods(untilNine, evening, afternoon), afternoon, late);
  expect(moved.validity.validBefore).toBe(clock([3, 9, 6]));
});

type Sale = { start?: Clock; end?: Clock };

test.each<[string, Clock, Clock, Sale, Sale]>([
  [
    'typed dates stay',
    [3, 8, 21],
    [3, 15, 21],
    { start: [3, 7, 12], end: [3, 8, 12] },
    { start: [3, 7, 12], end: [3, 8, 12] },
  ],
  ['an early bird stays, also past the event', [3, 8, 21], [2, 22, 21], { end: [2, 23, 12] }, { end: [2, 23, 12] }],
  [
    'a sale ends with its start',
    [3, 7, 21],
    [3, 14, 22],
    { start: [3, 1, 12], end: [3, 7, 21] },
    { start: [3, 1, 12], end: [3, 14, 22] },
  ],
  [
    'a sale at the door goes along',
    [3, 7, 21],
    [3, 14, 22],
    { start: [3, 7, 21], end: [3, 8, 2] },
    { start: [3, 14, 22], end: [3, 15, 3] },
  ],
  [
    'a start that would come after it goes along',
    [3, 9, 21],
    [3, 7, 21],
    { start: [3, 8, 12], end: [3, 9, 21] },
    { start: [3, 6, 12], end: [3, 7, 21] },
  ],
  [
    'one at its very end, too, with the end of that sale',
    [3, 9, 19],
    [3, 7, 19],
    { start: [3, 8, 0], end: [3, 8, 12] },
    { start: [3, 6, 0], end: [3, 6, 12] },
  ],
  ['one on the same day goes as many hours', [3, 9, 21], [3, 9, 11], { start: [3, 9, 18] }, { start: [3, 9, 8] }],
  [
    'a start that still comes before its end stays',
    [3, 9, 21],
    [3, 9, 18],
    { start: [3, 9, 20] },
    { start: [3, 9, 20] },
  ],
  [
    'a sale that would end before it begins stays',
    [3, 9, 21],
    [3, 9, 18],
    { start: [3, 9, 19], end: [3, 9, 21] },
    { start: [3, 9, 19], end: [3, 9, 21] },
  ],
  [
    'so does one that would begin after it ends',
    [3, 8, 21],
    [3, 15, 21],
    { start: [3, 8, 21], end: [3, 8, 23] },
    { start: [3, 8, 21], end: [3, 8, 23] },
  ],
])('when an event moves, %s', (_, from, to, sale, expected) => {
  const sold = ({ start, end }: Sale) => ({
    ...(start && { onSaleUtc: clock(start) }),
    ...(end && { endSaleUtc: clock(end) }),
  });
  expect(moveWithEvent(sold(sale), night(from), night(to))).toEqual(sold(expected));
});

test('typed sale dates are the same times of day in the zone to which an event moves', () => {
  const sale = (timezone: string) => ({
    onSaleUtc: clock([3, 1, 12], timezone),
    endSaleUtc: clock([3, 7, 23], timezone),
  });
  const to = night([3, 15, 21], 'Europe/Berlin');
  expect(moveWithEvent(sale(NEW_YORK), night([3, 8, 21]), to)).toEqual(sale('Europe/Berlin'));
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
        const moved = moveWithEvent({ onSaleUtc: start, endSaleUtc: end, validity }, from, to);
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
