import { hasEnded } from '../events/events';
import type { Event } from '../events/records';
import { createSampleWorld } from './createSampleWorld';
import { sampleId } from './ids';

afterEach(() => {
  jest.useRealTimers();
});

test.each([
  '2026-01-01T04:59:00Z', // still New Year's Eve in New York
  '2026-01-01T05:10:00Z', // its party is still on
  '2026-03-07T12:00:00Z', // the night before the clocks change
  '2026-06-13T03:30:00Z', // a Friday night
  '2026-10-31T22:00:00Z', // a Saturday, shortly before doors
  '2026-11-03T23:30:00Z', // in the middle of a Tuesday's jazz night
  '2026-12-29T15:00:00Z',
])('started at %s, the sample nights lie around that day', (start) => {
  jest.useFakeTimers({ now: new Date(start), doNotFake: ['nextTick', 'queueMicrotask'] });
  const world = createSampleWorld();
  const event = (url: string) => world.events.get(sampleId('event', url)) as Event;
  const year = (instant: string | number) =>
    Number(new Date(instant).toLocaleString('en-US', { year: 'numeric', timeZone: 'America/New_York' }));

  const doors = new Date(event('neon-harbour').startUtc);
  expect(doors.toLocaleString('en-US', { weekday: 'long', hour: 'numeric', timeZone: 'America/New_York' })).toBe(
    'Saturday 9 PM',
  );
  expect(doors.getTime() - Date.now()).toBeGreaterThan(24 * 3_600_000);
  expect(hasEnded(event('last-new-year'))).toBe(true);
  expect(year(event('last-new-year').startUtc)).toBeLessThan(year(Date.now()));

  const jazz = [...world.events.values()].filter(({ seriesId }) => seriesId);
  const starts = jazz.map(({ startUtc }) => startUtc);
  expect(starts).toEqual([...new Set(starts)].sort());
  expect(jazz.filter(hasEnded)).toHaveLength(2);
  expect(year(starts[9])).toBeGreaterThan(year(Date.now()));
});
