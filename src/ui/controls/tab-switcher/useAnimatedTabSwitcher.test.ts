import { act, renderHook } from '@testing-library/react-native';
import { useAnimatedTabSwitcher } from './useAnimatedTabSwitcher';

const tabsOf = (keys: string) => [...keys].map((key) => ({ key, header: key, TabComponent: () => null }));

test.each([
  ['comes before it', 'ac', 'abc', [[2]]],
  ['goes before it', 'abc', 'ac', [[1]]],
  ['comes after it', 'ac', 'acd', []],
])('the shown tab stays when another %s', async (_, before, after, turns) => {
  const { result, rerender } = renderHook(
    (keys: string) => useAnimatedTabSwitcher({ tabs: tabsOf(keys), initialTab: 'c' }),
    { initialProps: before },
  );
  const setPageWithoutAnimation = jest.fn();
  Object.assign(result.current.pagerRef, { current: { setPageWithoutAnimation } });
  rerender(after);
  await act(() => new Promise(requestAnimationFrame));
  expect(setPageWithoutAnimation.mock.calls).toEqual(turns);
  expect(result.current.scrollX.get()).toBe(after.indexOf('c'));
});
