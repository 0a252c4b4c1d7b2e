import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

let focus: () => void;
jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => () => void) => {
    const { useEffect } = jest.requireActual<typeof import('react')>('react');
    useEffect(() => {
      focus = effect;
      return effect();
    }, [effect]);
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = (initialSeconds: number) => {
  const onComplete = jest.fn();
  const { result, rerender } = renderHook((seconds: number) => useCountdown({ initialSeconds: seconds, onComplete }), {
    initialProps: initialSeconds,
  });
  return { result, rerender, onComplete };
};
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

it('counts down to zero, tells it once, and starts anew with another number', () => {
  const { result, rerender, onComplete } = start(300);
  const shown: string[] = [result.current.displayString];
  for (const seconds of [1, 298, 1]) {
    pass(seconds);
    shown.push(result.current.displayString);
  }
  expect(shown).toEqual(['5 : 00', '4 : 59', '0 : 01', '00 : 00']);
  expect(result.current).toMatchObject({ isComplete: true, displayStringCondensed: '00:00' });

  pass(10);
  act(() => focus());
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);

  rerender(3605);
  expect(result.current.displayStringCondensed).toBe('60:05');
  pass(3605);
  expect(onComplete).toHaveBeenCalledTimes(2);
});

it('goes by the clock when it comes back into view, and needs no timer for nothing', () => {
  const { result } = start(300);
  jest.setSystemTime(Date.now() + 120_000); // the timers of a screen that isn't seen may stand still
  act(() => focus());
  expect(result.current.displayString).toBe('3 : 00');

  const ended = start(0);
  expect(ended.result.current.isComplete).toBe(true);
  expect(ended.onComplete).toHaveBeenCalledTimes(1);
});
