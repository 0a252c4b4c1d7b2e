/*
 * Checks that the device id survives a restart and that a failing store still yields one. A
 * restart is imitated by loading the module afresh over the same store.
 */
import { VexoSecureStore } from '../session/secureStore';

/** A new run of the app on the same device. */
function startAgain(): Promise<string> {
  let stableId = Promise.resolve('');
  // A fresh module registry drops the promise that `stableId` remembers, so the id has to come
  // from the store again.
  jest.isolateModules(() => {
    // Handing over the outer store keeps its content, and any spy on it, across the runs.
    jest.doMock('../session/secureStore', () => ({ VexoSecureStore }));
    stableId = require('./stableId').getStableIDSingleton();
  });
  return stableId;
}

test('a device keeps its id', async () => {
  const first = await startAgain();
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[\da-f]{4}-[\da-f]{12}$/);
  expect(await startAgain()).toBe(first);
});

test('a broken store gives an id for this run', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(VexoSecureStore, 'getItem').mockRejectedValue(new Error('no keychain'));
  expect(await startAgain()).toHaveLength(36);
});
