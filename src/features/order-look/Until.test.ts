import { getDates } from './Until';

const HOUR = 3_600_000;
const NOW = Date.parse('2030-03-01T20:00:00.000Z');
const at = (hours: number) => new Date(NOW + hours * HOUR).toISOString();

test.each([
  [36, 40, 'Starts in 1 Day'],
  [1, 5, 'Starts in 1 Hour'],
  [-0.5, 5 + 1 / 3, 'Ends in 5 Hours'],
  [-5, -45 / 3600, 'Event ended 0 Minutes'],
  [-80, -72, 'Event ended 3 Days'],
])('from %d to %d hours: %s', (start, end, text) => {
  const dates = getDates({ startUtc: at(start), endUtc: at(end) }, new Date(NOW));
  expect(`${dates?.relative} ${dates?.diff}`).toBe(text);
});
