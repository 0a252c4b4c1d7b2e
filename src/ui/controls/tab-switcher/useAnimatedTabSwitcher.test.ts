import { act, renderHook } from '@testing-library/react-native';
import { useAnimatedTabSwitcher } from './useAnimatedTabSwitcher';

const tabsOf = (keys: string) => [...keys].map((key) => ({ key, header: key, TabComponent: () => null }));

test.each([
  ['stays when another comes before it', 'ac', 'abc', [[2]], 2],
  ['stays when another goes before it', 'abc', 'ac', [[1]], 1],
  ['stays when another comes after it', 'ac', 'acd', [], 1],
  ['gives way to the one before it when it goes itself', 'acd', 'ad', [[0]], 0],
])('the shown tab %s', async (_, before, after, turns, page) => {
  const { result, rerender } = renderHook(
    (keys: string) => useAnimatedTabSwitcher({ tabs: tabsOf(keys), initialTab: 'c' }),
    { initialProps: before },
  );
  const setPageWithoutAnimation = jest.fn();
  Object.assign(result.current.pagerRef, { current: { setPageWithoutAnimation } });
  rerender(after);
  await act(() => new Promise(requestAnimationFrame));
  expect(setPageWithoutAnimation.mock.calls).toEqual(turns);
  expect(result.current.scrollX.get()).toBe(page);
});
