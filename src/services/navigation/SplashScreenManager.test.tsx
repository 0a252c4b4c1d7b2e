import { act, renderHook } from '@testing-library/react-native';
import { hideAsync, setOptions } from 'expo-splash-screen';
import { Platform } from 'react-native';
import { SplashScreenManagerProvider, useSplashScreenManager } from './SplashScreenManager';

jest.mock('expo-splash-screen', () => ({ hideAsync: jest.fn(async () => {}), setOptions: jest.fn() }));

const TASK = 'statsig_initialization';

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

const renderManager = () => renderHook(useSplashScreenManager, { wrapper: SplashScreenManagerProvider }).result;
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('the splash screen goes as soon as the last task is done', () => {
  const manager = renderManager();
  wait(900);
  act(() => manager.current.registerTask(TASK));
  wait(900);
  expect(hideAsync).not.toHaveBeenCalled();
  act(() => manager.current.markTaskComplete(TASK));
  expect(hideAsync).toHaveBeenCalledTimes(1);
  wait(5000);
  expect(hideAsync).toHaveBeenCalledTimes(1);
  expect(console.warn).not.toHaveBeenCalled();
});

test.each([
  ['no task comes', []],
  ['a task never ends', [TASK]],
])('the splash screen goes after a second when %s', (_, tasks) => {
  const manager = renderManager();
  act(() => tasks.forEach(manager.current.registerTask));
  wait(999);
  expect(hideAsync).not.toHaveBeenCalled();
  wait(1);
  expect(hideAsync).toHaveBeenCalledTimes(1);
  expect(jest.mocked(console.warn).mock.calls[0][1]).toEqual(tasks);
});

test.each([
  ['11', 30, 0],
  ['12', 31, 1],
])('Android %s hears at the end how the splash screen goes only if it may have forgotten', (_, version, times) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  renderManager();
  wait(1000);
  expect(hideAsync).toHaveBeenCalledTimes(1);
  expect(setOptions).toHaveBeenCalledTimes(times);
});
