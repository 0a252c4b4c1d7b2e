import { act, renderHook } from '@testing-library/react-native';
import { useVexoLoader } from './useVexoLoader';

test.each([
  [-85, 0],
  [-85.5, 1],
  [500, 0],
])('a release at offset %d refreshes %d times', async (offset, times) => {
  let finish = () => {};
  const refresh = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  const { result } = renderHook(() => useVexoLoader(refresh));
  act(() => {
    result.current.onScroll(offset);
    result.current.onScrollEndDrag();
  });
  expect([refresh.mock.calls.length, result.current.enabled]).toEqual([times, times > 0]);
  await act(async () => finish());
  expect(result.current.enabled).toBe(false);
});
