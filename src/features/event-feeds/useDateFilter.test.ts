import { act, renderHook } from '@testing-library/react-native';
import { type DateFilter, DEFAULT_DATE_FILTER } from '@/domain/dates/filters';
import { useDateFilter } from './useDateFilter';

let mockReturn = () => {};
jest.mock('@/platform/device/onAppReturns', () => ({
  onAppReturns: (listener: () => void) => {
    mockReturn = listener;
    return () => {};
  },
}));

const day = (text: string): DateFilter => ({ type: 'custom', from: new Date(text), to: new Date(`${text}T23:59:59`) });

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-30T12:00:00') }));
afterEach(() => jest.useRealTimers());

test('days that are over, as in an old link, give way to the usual ones', () => {
  const open = (filter: DateFilter) => renderHook(() => useDateFilter(filter)).result.current.dateFilter;
  expect([open(day('2026-12-29')), open(day('2026-12-31'))]).toEqual([DEFAULT_DATE_FILTER, day('2026-12-31')]);
});

test('"New Years" ends with the season', () => {
  const { result } = renderHook(() => useDateFilter({ type: 'preset', preset: 'new_years' }));
  expect(result.current.dateFilter).toEqual({ type: 'preset', preset: 'new_years' });
  jest.setSystemTime(new Date('2027-01-01T12:00:00'));
  act(() => mockReturn());
  expect(result.current.dateFilter).toBe(DEFAULT_DATE_FILTER);
});

test('who clears the days is back at the same question', () => {
  const { result } = renderHook(() => useDateFilter(DEFAULT_DATE_FILTER));
  const first = result.current.dateRange;
  act(() => result.current.setDateFilter(day('2026-12-31')));
  jest.advanceTimersByTime(60_000);
  act(() => result.current.setDateFilter(DEFAULT_DATE_FILTER));
  expect(result.current.dateRange).toEqual(first);
});
