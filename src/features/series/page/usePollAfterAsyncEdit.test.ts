import { act, renderHook } from '@testing-library/react-native';
import { usePollAfterAsyncEdit } from './usePollAfterAsyncEdit';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('asks 26 times after an edit, ever more slowly, and anew when the screen comes back', () => {
  const refetch = jest.fn();
  const { result, rerender } = renderHook(
    ({ isPaused }: { isPaused: boolean }) => usePollAfterAsyncEdit(refetch, isPaused),
    {
      initialProps: { isPaused: false },
    },
  );
  wait(60);
  expect(refetch).not.toHaveBeenCalled();

  act(() => result.current.setHasAsyncEdited(true));
  wait(2.1);
  expect(refetch).toHaveBeenCalledTimes(2);
  rerender({ isPaused: true });
  wait(60);
  expect(refetch).toHaveBeenCalledTimes(2);

  refetch.mockClear();
  rerender({ isPaused: false });
  wait(107);
  expect(refetch).toHaveBeenCalledTimes(25);
  wait(600);
  expect(refetch).toHaveBeenCalledTimes(26);
});
