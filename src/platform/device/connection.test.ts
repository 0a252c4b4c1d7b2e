import type { NetworkState } from 'expo-network';
import { comeBackAfter } from '../../../test/pocket';
import { watchConnection } from './connection';

let mockTell = (_state: NetworkState) => {};
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener(listener: typeof mockTell) {
    mockTell = listener;
    return { remove() {} };
  },
}));

test('a phone that takes its network for lost when the app comes back is asked again', async () => {
  jest.useFakeTimers();
  const heard: boolean[] = [];
  const stop = watchConnection((isConnected) => heard.push(isConnected));
  await jest.advanceTimersByTimeAsync(0);
  comeBackAfter(1);
  mockTell({ isConnected: false });
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual([true, false, true]);
  comeBackAfter(1);
  stop();
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toHaveLength(3);
});
