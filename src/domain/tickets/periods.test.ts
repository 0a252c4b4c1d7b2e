import { countDays, movePeriods } from './periods';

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

test('a new zone that comes before the new times leads to the same periods', () => {
  const bangkok = at('2099-03-06T14:00:00.000Z', '2099-03-06T19:00:00.000Z', 'Asia/Bangkok'); // twelve hours ahead
  const steps = [event, { ...event, timezone: 'Asia/Bangkok' }, { ...bangkok, endUtc: event.endUtc }, bangkok];
  const stepwise = steps.slice(1).reduce((moved, to, index) => movePeriods(moved, steps[index], to), ticket);
  expect(stepwise).toEqual(movePeriods(ticket, event, bangkok));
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
