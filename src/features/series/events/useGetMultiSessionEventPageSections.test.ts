import { renderHook } from '@testing-library/react-native';
import { useGetMultiSessionEventPageSections } from './useGetMultiSessionEventPageSections';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00Z') }));
afterEach(() => jest.useRealTimers());

const event = (startUtc: string, endUtc: string) => ({
  startUtc: `${startUtc}:00Z`,
  endUtc: `${endUtc}:00Z`,
  timezone: 'America/New_York',
});

test('one section for each month of a start, in the order of the ends, and the past at the end', () => {
  const over = event('2026-03-03T19:00', '2026-03-03T23:00');
  const longOver = event('2026-01-06T19:00', '2026-01-06T23:00');
  const running = event('2026-02-27T19:00', '2026-03-11T01:00');
  const festival = event('2026-03-20T19:00', '2026-04-25T19:00');
  const april = event('2026-05-01T01:00', '2026-05-01T05:00');
  const nextYear = event('2027-03-02T19:00', '2027-03-02T23:00');
  const soon = event('2026-03-17T19:00', '2026-03-17T23:00');
  const events = [over, nextYear, festival, april, longOver, soon, running];
  const sections = renderHook(() => useGetMultiSessionEventPageSections({ data: { events } })).result.current;

  expect(sections.map(({ title, data }) => [title, data])).toEqual([
    ['February', [running]],
    ['March', [soon, festival]],
    ['April', [april]],
    ['March 2027', [nextYear]],
    ['Past Events', [longOver, over]],
  ]);
  expect(sections.map(({ index }) => index)).toEqual([0, 1, 2, 3, 4]);
});
