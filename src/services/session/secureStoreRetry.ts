/*
 * Repeats a store operation that was refused for the moment, and tells errors worth a new try from
 * the rest. Before each new try it waits for the foreground, within a limit, and then for a fixed
 * pause. Errors are recognised by code or by message, since either may be absent.
 */
import { AppState } from 'react-native';

/** Completes when the app is in the foreground, at the latest after `timeoutMs`. */
export function waitForActive(timeoutMs = 2000) {
  return new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    // Whichever comes first, the time limit or the foreground, ends both, so that no timer or
    // listener stays behind.
    const finish = () => {
      clearTimeout(timer);
      subscription.remove();
      resolve();
    };
    const timer = setTimeout(finish, timeoutMs);
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && finish());
  });
}

/** A keychain refuses for a while when the phone is locked or the app lies in the background. */
export async function retrySecureStoreOperation<Result>(
  operation: () => Promise<Result>,
  retries = 2,
  delayMs = 300,
): Promise<Result> {
  try {
    return await operation();
  } catch (error) {
    // `retries` falls 2, 1, 0, which makes three attempts; another kind of error is thrown on at
    // once.
    if (retries === 0 || !(isInteractionNotAllowed(error) || isAccessDeniedError(error))) throw error;
    await waitForActive();
    await new Promise((resolve) => setTimeout(resolve, delayMs));
    return retrySecureStoreOperation(operation, retries - 1, delayMs);
  }
}

export function isAccessDeniedError(error: unknown) {
  const { message, code } = describeError(error);
  return (
    /access denied|permission denied/i.test(message) || ['ACCESS_DENIED', 'E_SECURESTORE_ACCESS_DENIED'].includes(code)
  );
}

export function isInteractionNotAllowed(error: unknown) {
  const { message, code } = describeError(error);
  return (
    /user interaction is not allowed/i.test(message) ||
    ['ERR_SECURESTORE_INTERACTION_NOT_ALLOWED', 'E_SECURESTORE_INTERACTION_NOT_ALLOWED'].includes(code)
  );
}

export function describeError(error: unknown) {
  // Anything can be thrown: null or a bare text gives two empty strings.
  const { message = '', code = '' } = (error ?? {}) as { message?: string; code?: string };
  return { message, code };
}
