/*
 * Wraps the platform's secure store so that entries carry an expiry and calls for the same key run
 * one after another. A read, write or removal checks its key first, waits for its turn, and then
 * runs with retries. Reading also cleans up: an entry that has run out, cannot be parsed or has
 * the wrong shape is removed, and so is one that is denied for good. Code that already runs within
 * a turn must call the inner functions, not the exported methods.
 */
import { AppState } from 'react-native';
import { secureStore } from '@/platform/storage/secureStore';
import { captureException } from '../telemetry/sentry';
import {
  findItemFaults,
  findKeyFault,
  findValueFault,
  NEVER,
  type SecureStoreItem,
  type SecureStoreValue,
} from './secureStoreItem';
import {
  describeError,
  isAccessDeniedError,
  isInteractionNotAllowed,
  retrySecureStoreOperation,
  waitForActive,
} from './secureStoreRetry';

type Operation = 'setItem' | 'getItem' | 'removeItem' | 'deleteItem' | 'validate' | 'parse';

const TEST_KEY = '__vexo_securestore_test__';

/** Keeps what must survive a restart and may not lie in plain storage. No operation fails towards its caller. */
export const VexoSecureStore = {
  async setItem(key: string, value: SecureStoreValue, ttlSeconds?: number) {
    if (!isValidKey(key, 'setItem')) return;
    const fault = findValueFault(value);
    if (fault) {
      console.error('[VexoSecureStore] setItem failed - invalid value for key:', key);
      return reportSecureStoreError(new Error(`Invalid value: ${fault}`), { key, operation: 'setItem' });
    }
    // The lifetime runs from the call, not from the moment the write gets its turn: 60 at
    // 1,000,000 gives 1,060,000. Left out or 0, it means no end.
    const item: SecureStoreItem = { value, expiry: ttlSeconds ? Date.now() + ttlSeconds * 1000 : NEVER };
    await inTurn(key, async () => {
      try {
        await retrySecureStoreOperation(() => secureStore.set(key, JSON.stringify(item)));
      } catch (error) {
        reportSecureStoreError(error, { key, operation: 'setItem' });
        console.error('[VexoSecureStore] setItem failed for key:', key, error);
      }
    });
  },

  async getItem(key: string) {
    return isValidKey(key, 'getItem') ? inTurn(key, () => read(key)) : null;
  },

  async removeItem(key: string) {
    if (isValidKey(key, 'removeItem')) await inTurn(key, () => remove(key, 'removeItem'));
  },

  async isAvailable() {
    try {
      await waitForActive();
      if (!(await secureStore.isAvailable())) {
        console.warn('[VexoSecureStore] SecureStore is not available');
        return false;
      }
      // The store's own answer is not enough: a write and a removal must go through as well.
      await secureStore.set(TEST_KEY, 'test');
      await secureStore.remove(TEST_KEY);
      return true;
    } catch (error) {
      console.warn('[VexoSecureStore] SecureStore is not available:', error);
      return false;
    }
  },
};

const turns = new Map<string, Promise<unknown>>();

/** A mutex for each key, so that a slow write cannot undo a later removal. */
function inTurn<Result>(key: string, operation: () => Promise<Result>): Promise<Result> {
  // The next operation starts only when the one before has fulfilled, so each must catch its own
  // errors: a rejection would keep later calls for that key from running.
  const turn = (turns.get(key) ?? Promise.resolve()).then(operation);
  // Set before anything is awaited, so that calls made in a row queue in the order they were made.
  turns.set(key, turn);
  return turn;
}

async function read(key: string): Promise<SecureStoreValue | null> {
  let stored: string | null;
  try {
    stored = await retrySecureStoreOperation(() => secureStore.get(key));
  } catch (error) {
    // A locked phone will give the entry later; one that denies access for good never will.
    if (isAccessDeniedError(error) && !isInteractionNotAllowed(error)) await removeDenied(key);
    reportSecureStoreError(error, { key, operation: 'getItem' });
    console.error('[VexoSecureStore] getItem failed for key:', key);
    return null;
  }
  // No entry, or an empty one: there is nothing to remove or report.
  if (!stored) return null;
  const item = safeParseItem(stored, key);
  // An item counts up to the very millisecond of its expiry. Null from the parser falls through to
  // the removal, like an entry that has run out.
  if (item && Date.now() <= item.expiry) return item.value;
  // Called directly, since removeItem would queue behind this very read, which would then wait for
  // itself.
  await remove(key, 'deleteItem');
  return null;
}

async function remove(key: string, operation: 'removeItem' | 'deleteItem') {
  try {
    await retrySecureStoreOperation(() => secureStore.remove(key));
  } catch (error) {
    reportSecureStoreError(error, { key, operation });
    console.error(
      `[VexoSecureStore] ${operation === 'deleteItem' ? 'deleteItemAsync' : operation} failed for key:`,
      key,
    );
  }
}

/**
 * Tries once, since the read has just used up its retries, and only logs a failure, as `read`
 * reports the denial itself.
 */
async function removeDenied(key: string) {
  try {
    await secureStore.remove(key);
    console.warn('[VexoSecureStore] Deleted key due to persistent access denied:', key);
  } catch {
    console.error('[VexoSecureStore] Failed to delete key after access denied:', key);
  }
}

/** Neither the log nor the report says anything of the stored text: a parser's message would quote it. */
function safeParseItem(stored: string, key: string): SecureStoreItem | null {
  let item: SecureStoreItem;
  try {
    item = JSON.parse(stored);
  } catch {
    console.warn('[VexoSecureStore] Failed to parse corrupted data for key:', key);
    reportSecureStoreError(new Error('Stored text is not JSON'), { key, operation: 'parse' });
    return null;
  }
  // Must come before the check, which accepts nothing but a positive number.
  if (item?.expiry === null) item.expiry = NEVER;
  const faults = findItemFaults(item);
  if (faults.length === 0) return item;
  console.warn('[VexoSecureStore] Invalid data structure for key:', key, faults);
  reportSecureStoreError(new Error(`Validation failed: ${faults.join(', ')}`), { key, operation: 'validate' });
  return null;
}

function isValidKey(key: string, operation: Operation) {
  const fault = findKeyFault(key);
  if (!fault) return true;
  console.error(`[VexoSecureStore] ${operation} failed - invalid key:`, key);
  reportSecureStoreError(new Error(`Invalid key: ${fault}`), { key, operation });
  return false;
}

function reportSecureStoreError(error: unknown, { key, operation }: { key: string; operation: Operation }) {
  const { code, message } = describeError(error);
  // The fingerprint groups reports by operation, key and cause; the message serves as the cause
  // only where there is no code.
  captureException(error, {
    level: 'warning',
    tags: { securestore: 'access_denied', operation },
    fingerprint: ['securestore', operation, key, code || message],
    extra: { key, operation, appState: AppState.currentState },
  });
}
