import { getScanningState } from './getScanningState';

const [before, now, after] = ['2027-01-01T20:00:00.000Z', '2027-01-01T21:00:00.000Z', '2027-01-01T22:00:00.000Z'];

test.each([
  [{}, 'ready'],
  [{ validFrom: now, validTo: now }, 'ready'],
  [{ validTo: before }, 'expired'],
  [{ validFrom: after }, 'future'],
  [{ validFrom: after, validTo: before }, 'future'],
  [{ scanned: true, validTo: before }, 'scanned'],
  [{ _id: 'just in', scanned: true, validTo: before }, 'recentlyScanned'],
])('%j is %s', (ticket, state) => {
  expect(getScanningState({ _id: 'ticket', scanned: false, ...ticket }, ['just in'], new Date(now))).toBe(state);
});
