import { nextEventTitle, whatNeedsAttention } from './whatNeedsAttention';

const now = new Date('2026-05-01T20:00:00Z');
const inHours = (hours: number) => new Date(+now + hours * 3_600_000).toISOString();
const eventIn = (hours: number, isFree = false) => ({ isFree, startUtc: inHours(hours), endUtc: inHours(hours + 5) });
const fine = { canAcceptPayments: true, canInitiatePayouts: true, country: 'US', tapToPayState: 'enabled' };
const notSetUp = { tapToPayState: 'not setup' };

test.each([
  [{ needsStripeOnboarding: true, canAcceptPayments: false }, eventIn(500), /enable ticket sales/],
  [{ needsStripeOnboarding: true, canInitiatePayouts: false }, eventIn(500), /enable payouts/],
  [{ needsStripeOnboarding: true, ...notSetUp }, eventIn(1), /avoid future disruption/],
  [{ canAcceptPayments: false }, eventIn(500), /have been disabled/],
  [{ canInitiatePayouts: false }, eventIn(500), /^Payouts are not enabled yet/],
  [{ canAcceptPayments: false, ...notSetUp }, eventIn(160, true), /for your next event\.$/],
  [notSetUp, eventIn(-1), /for your event\.$/],
  [notSetUp, eventIn(175), /^none$/],
  [notSetUp, eventIn(-6), /^none$/],
  [{ ...notSetUp, country: 'DE' }, eventIn(1), /^none$/],
  [{}, eventIn(1), /^none$/],
])('the banner for %j', (group, event, text) => {
  expect(whatNeedsAttention({ ...fine, ...group }, event, now)?.text ?? 'none').toMatch(text);
});

test('no banner without the organization', () =>
  expect(whatNeedsAttention(undefined, eventIn(1), now)).toBeUndefined());

test('an event gets its card two days ahead, until it is over', () => {
  expect([-6, -1, 46, 50].map((hours) => nextEventTitle(eventIn(hours), now))).toEqual([
    undefined,
    'Happening Now',
    'Your Next Event',
    undefined,
  ]);
});
