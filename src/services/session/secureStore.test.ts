/*
 * Runs the guarded store against the plain one under a frozen clock, and looks at both sides: what
 * getItem gives back and what is really left under the key. A store method is replaced only where
 * a failure or a slow write is wanted. The tests share the entry 'key', which is removed after
 * each.
 */
import { secureStore } from '@/platform/storage/secureStore';
import { captureException } from '../telemetry/sentry';
import { VexoSecureStore } from './secureStore';

jest.mock('../telemetry/sentry');

const NOW = 1_700_000_000_000;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(async () => {
  jest.restoreAllMocks();
  // The counts of one report below need a captureException that starts each test without calls.
  jest.clearAllMocks();
  await secureStore.remove('key');
});

/**
 * An Error turns into {} in JSON, so its text is taken with String first.
 */
const reports = () =>
  JSON.stringify(jest.mocked(captureException).mock.calls.map(([error, context]) => [String(error), context]));

test.each([['text'], [false], [0]])('gives back %p', async (value) => {
  // A lifetime of 0 counts as none, so the value is still there at a hundred times the start date;
  // false and 0 show that a falsy value is not taken for a missing one.
  await VexoSecureStore.setItem('key', value, 0);
  jest.setSystemTime(NOW * 100);
  expect(await VexoSecureStore.getItem('key')).toBe(value);
});

test.each<[string, string, unknown]>([
  ['an empty key', '', 'x'],
  ['a long key', 'k'.repeat(101), 'x'],
  ['a key with a dot', 'a.b', 'x'],
  ['an empty text', 'key', ''],
  ['no number', 'key', Number.NaN],
  ['an object', 'key', {}],
])('refuses %s', async (_, key, value) => {
  const set = jest.spyOn(secureStore, 'set');
  await VexoSecureStore.setItem(key, value as string);
  expect(set).not.toHaveBeenCalled();
  expect(captureException).toHaveBeenCalledTimes(1);
});

// The expiry is 1,700,000,000,000 + 60 * 1000 = 1,700,000,060,000, and that very millisecond still
// counts; one later, the read gives null and deletes the entry itself.
test('an entry lives up to its last millisecond', async () => {
  await VexoSecureStore.setItem('key', 'x', 60);
  expect(await secureStore.get('key')).toBe('{"value":"x","expiry":1700000060000}');
  jest.setSystemTime(NOW + 60_000);
  expect(await VexoSecureStore.getItem('key')).toBe('x');
  jest.setSystemTime(NOW + 60_001);
  expect(await VexoSecureStore.getItem('key')).toBeNull();
  expect(await secureStore.get('key')).toBeNull();
});

test.each([
  ['text that is not JSON', 'eyJhbGciOi.secret'],
  ['an entry without expiry', '{"value":"secret"}'],
  ['an entry without value', '{"value":"","expiry":1}'],
])('removes %s without telling what it held', async (_, stored) => {
  await secureStore.set('key', stored);
  expect(await VexoSecureStore.getItem('key')).toBeNull();
  expect(await secureStore.get('key')).toBeNull();
  expect(captureException).toHaveBeenCalledTimes(1);
  expect(reports() + JSON.stringify(jest.mocked(console.warn).mock.calls)).not.toMatch(/secret|eyJ/);
});

test('an expiry of null means never', async () => {
  await secureStore.set('key', '{"value":"x","expiry":null}');
  expect(await VexoSecureStore.getItem('key')).toBe('x');
});

test.each([
  ['keeps the entry of a locked phone', { message: 'User interaction is not allowed.' }, '{"value":"x","expiry":null}'],
  ['removes an entry that is denied for good', { code: 'E_SECURESTORE_ACCESS_DENIED' }, null],
])('%s, after three attempts', async (_, failure, left) => {
  await secureStore.set('key', '{"value":"x","expiry":null}');
  const get = jest.spyOn(secureStore, 'get').mockRejectedValue(Object.assign(new Error(), failure));
  // Not awaited yet, since it cannot end while the clock stands. Two waits of at most 2000 + 300
  // ms make 4600, so 5000 ms see all three attempts through.
  const value = VexoSecureStore.getItem('key');
  await jest.advanceTimersByTimeAsync(5000);
  expect(await value).toBeNull();
  expect(get).toHaveBeenCalledTimes(3);
  get.mockRestore();
  expect(await secureStore.get('key')).toBe(left);
});

test('a slow write does not outlive the removal that follows it', async () => {
  // Taken before the spy is set, or the slow version would call itself.
  const { set } = secureStore;
  jest.spyOn(secureStore, 'set').mockImplementation(async (key, text) => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    await set(key, text);
  });
  // Both begin before either ends: without turns the removal would be done first, and the write
  // would put the entry back 100 ms later.
  const operations = [VexoSecureStore.setItem('key', 'x'), VexoSecureStore.removeItem('key')];
  await jest.advanceTimersByTimeAsync(100);
  await Promise.all(operations);
  expect(await secureStore.get('key')).toBeNull();
});
