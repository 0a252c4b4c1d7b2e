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

test('"Tonight" moves with the day, and days that were picked stay when they are over', () => {
  const past = day('2026-12-29');
  const picked = renderHook(() => useDateFilter(past)).result;
  jest.setSystemTime(new Date('2027-01-02T12:00:00'));
  act(() => mockReturn());
  expect(picked.current.dateFilter).toBe(past);

  const tonight = renderHook(() => useDateFilter({ type: 'preset', preset: 'tonight' })).result;
  jest.setSystemTime(new Date('2027-01-03T12:00:00'));
  act(() => mockReturn());
  expect(tonight.current.dateRange?.from).toEqual(new Date('2027-01-03T12:00:00'));
});

test('who clears the days is back at the same question', () => {
  const { result } = renderHook(() => useDateFilter(DEFAULT_DATE_FILTER));
  const first = result.current.dateRange;
  act(() => result.current.setDateFilter(day('2026-12-31')));
  jest.advanceTimersByTime(60_000);
  act(() => result.current.setDateFilter(DEFAULT_DATE_FILTER));
  expect(result.current.dateRange).toEqual(first);
});
