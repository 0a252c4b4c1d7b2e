import { act, renderHook } from '@testing-library/react-native';
import { ScrollHeaderExpanderContextProvider, useScrollHeaderExpander } from './ScrollHeaderExpanderContext';

jest.useFakeTimers();

function scroll(offsets: number[]) {
  const { result } = renderHook(useScrollHeaderExpander, { wrapper: ScrollHeaderExpanderContextProvider });
  for (const offset of offsets) {
    act(() => {
      result.current.onScroll(offset);
      jest.advanceTimersByTime(16);
    });
  }
  return result.current;
}

test.each([
  ['a short way down', [15], { expanded: true, up: false, progress: 0.5 }],
  ['a long way down', [60, 90, 120], { expanded: false, up: false, progress: 1 }],
  ['down to 100 exactly', [100], { expanded: true, up: false, progress: 1 }],
  ['a jump to 101', [101], { expanded: false, up: false, progress: 1 }],
  ['a tremble', [120, 117], { expanded: false, up: false, progress: 1 }],
  ['up again', [300, 290], { expanded: true, up: true, progress: 1 }],
  ['slowly down', [5, 10, 15, 20, 25], { expanded: true, up: false, progress: 25 / 30 }],
  ['back at the top', [200, 0], { expanded: true, up: false, progress: 0 }],
  ['a bounce above the top', [-20], { expanded: true, up: true, progress: 0 }],
])('%s', (_, offsets, { expanded, up, progress }) => {
  const state = scroll(offsets);
  expect(state.headerExpanded.get()).toBe(expanded);
  expect(state.isScrollingUp.get()).toBe(up);
  expect(state.scrollProgress.get()).toBeCloseTo(progress);
});

test('scrollToTop expands the header without a scroll view, too', () => {
  const state = scroll([300]);
  act(() => state.scrollToTop());
  expect(state.headerExpanded.get()).toBe(true);
});
