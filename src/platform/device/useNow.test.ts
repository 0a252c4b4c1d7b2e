import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useNow } from './useNow';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-07T23:58:40Z') }));
afterEach(() => jest.useRealTimers());

test('all that show the time share one timer, and draw again once a minute or when the app comes back', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  let drawn = 0;
  const first = renderHook(() => {
    drawn++;
    return useNow().toISOString().slice(11, 19);
  });
  const second = renderHook(() => useNow());
  expect(jest.getTimerCount()).toBe(1);

  act(() => jest.advanceTimersByTime(19_000));
  expect([first.result.current, drawn]).toEqual(['23:58:00', 1]);
  act(() => jest.advanceTimersByTime(1000));
  expect([first.result.current, drawn]).toEqual(['23:59:00', 2]);

  jest.setSystemTime(new Date('2026-03-08T09:30:10Z')); // in another app, for a night
  act(() => listen.mock.calls[0][1]('active'));
  expect([first.result.current, drawn]).toEqual(['09:30:00', 3]);
  act(() => jest.advanceTimersByTime(50_000));
  expect(first.result.current).toBe('09:31:00');

  first.unmount();
  second.unmount();
  expect(jest.getTimerCount()).toBe(0);
});
