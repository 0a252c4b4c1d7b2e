import { act, renderHook } from '@testing-library/react-native';
import { useDebouncedValue } from './useDebouncedValue';

test('takes a value only after it has stayed unchanged', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(({ value }: { value: string }) => useDebouncedValue(value, 0), {
    initialProps: { value: 'n' },
  });
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  rerender({ value: 'ne' });
  wait(499);
  rerender({ value: 'neon' });
  wait(499);
  expect(result.current).toBe('n');
  wait(1);
  expect(result.current).toBe('neon');
});
