import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import * as device from '@/platform/device/location';
import { useLocation } from './useLocation';

jest.mock('@/platform/device/location', () => ({
  readLocationPermission: jest.fn(),
  askForLocationPermission: jest.fn(),
  watchPosition: jest.fn(),
  onLocationPermissionChange: () => () => {},
}));
const { readLocationPermission, askForLocationPermission, watchPosition } = jest.mocked(device);

const HERE = { latitude: 1, longitude: 2 };
const remove = jest.fn();
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const fix = () => act(async () => watchPosition.mock.lastCall?.[0](HERE));

beforeEach(() => {
  jest.useFakeTimers();
  watchPosition.mockResolvedValue({ remove });
});
afterEach(() => jest.useRealTimers());

test('the wait for a position ends after 15 seconds; a later one still counts, and ends the watch', async () => {
  readLocationPermission.mockResolvedValue({ granted: true, canAskAgain: true });
  const { result } = renderHook(() => useLocation());
  await pass();
  await pass(14_000);
  expect(result.current.locationLoading).toBe(true);
  await pass(1000);
  expect(result.current).toEqual({ location: undefined, locationLoading: false, locationDenied: false });

  await fix();
  expect(result.current.location).toEqual(HERE);
  expect(remove).toHaveBeenCalledTimes(1);
});

test('the wait ends at once when the browser has no position', async () => {
  readLocationPermission.mockResolvedValue({ granted: true, canAskAgain: true });
  const { result } = renderHook(() => useLocation());
  await pass();
  act(() => watchPosition.mock.lastCall?.[1]());
  expect(result.current.locationLoading).toBe(false);
  await fix();
  expect(result.current.location).toEqual(HERE);
});

test('who refuses is asked once, by two screens and on every return, until the settings allow it', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const comeBack = () => act(async () => listen.mock.calls.map(([, listener]) => listener('active')));
  readLocationPermission.mockResolvedValue({ granted: false, canAskAgain: true });
  askForLocationPermission.mockResolvedValue({ granted: false, canAskAgain: true });

  renderHook(() => useLocation());
  await pass();
  const { result } = renderHook(() => useLocation());
  await comeBack();
  expect(result.current.locationDenied).toBe(true);
  expect(askForLocationPermission).toHaveBeenCalledTimes(1);

  readLocationPermission.mockResolvedValue({ granted: true, canAskAgain: true });
  await comeBack();
  await fix();
  expect(result.current).toEqual({ location: HERE, locationLoading: false, locationDenied: false });
});
