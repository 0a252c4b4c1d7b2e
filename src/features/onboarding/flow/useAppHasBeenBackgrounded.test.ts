import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useAppHasBeenBackgrounded } from './useAppHasBeenBackgrounded';

test.each<[AppStateStatus[], number]>([
  [['inactive', 'background', 'background', 'active'], 1],
  [['background', 'active', 'background'], 2],
  [['inactive', 'active'], 0],
])('%j is reported %i times', (states, times) => {
  AppState.currentState = 'active';
  const report = jest.fn();
  renderHook(() => useAppHasBeenBackgrounded(report));
  const [, listener] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  for (const state of states) listener?.(state);
  expect(report).toHaveBeenCalledTimes(times);
});
