import { act, renderHook } from '@testing-library/react-native';
import type { CardReader, Reader, ReaderError, ReaderListeners } from '@/platform/payments/cardReaderTypes';
import { useConnectedReader } from './useConnectedReader';

let mockReader: Partial<CardReader>;
let mockListeners: ReaderListeners;

jest.mock('@/platform/payments/cardReader', () => ({
  useCardReader(listeners: ReaderListeners) {
    Object.assign(mockListeners, listeners);
    return mockReader;
  },
}));
jest.mock('expo-router', () => ({ useFocusEffect() {} }));

const reader: Reader = { serialNumber: '1', deviceType: 'tapToPay', locationStatus: 'set', status: 'online' };
const ready = { locationId: 'tml', hasLocationPermission: true };
const failure = (code: ReaderError['code']) => ({ error: { code, message: `The reader says ${code}` } });

async function pass(seconds: number) {
  for (let turn = 0; turn < seconds * 4; turn += 1) await act(() => jest.advanceTimersByTimeAsync(250));
}

beforeEach(() => {
  jest.useFakeTimers();
  mockListeners = {};
  mockReader = {
    isInitialized: true,
    cancelDiscovering: async () => ({}),
    discoverReaders: jest.fn(async () => {
      mockListeners.onUpdateDiscoveredReaders?.([reader]);
      mockListeners.onFinishDiscoveringReaders?.();
      return {};
    }),
    connectReader: jest.fn(async () => failure('TAP_TO_PAY_READER_MERCHANT_BLOCKED')),
  };
});
afterEach(() => jest.useRealTimers());

test('a reader that refuses is asked less and less often, and its reason shows after a while', async () => {
  const { result } = renderHook(() => useConnectedReader(ready));
  await pass(14);
  expect(result.current).toMatchObject({ readerState: 'connecting', readerProblem: undefined });
  await pass(44);
  expect(result.current.readerProblem).toBe('The reader says TAP_TO_PAY_READER_MERCHANT_BLOCKED');
  expect(mockReader.connectReader).toHaveBeenCalledTimes(7);
});

test.each<[ReaderError['code'], Parameters<typeof useConnectedReader>[0], number, number]>([
  ['READER_BUSY', ready, 7, 0],
  ['TAP_TO_PAY_UNSUPPORTED_DEVICE', ready, 1, 1],
  ['READER_BUSY', { ...ready, hasLocationPermission: false }, 0, 0],
  ['READER_BUSY', { ...ready, locationId: undefined }, 0, 0],
])('a search that ends with %s, given %j, runs %d times in a minute', async (code, options, searches, alerts) => {
  mockReader.discoverReaders = jest.fn(async () => {
    mockListeners.onFinishDiscoveringReaders?.(failure(code).error);
    return failure(code);
  });
  const onNoLocalReader = jest.fn();
  renderHook(() => useConnectedReader({ ...options, onNoLocalReader }));
  await pass(58);
  expect(mockReader.discoverReaders).toHaveBeenCalledTimes(searches);
  expect(onNoLocalReader).toHaveBeenCalledTimes(alerts);
});
