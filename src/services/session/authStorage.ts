import { captureException } from '../telemetry/sentry';
import { rudderStackClient } from '../telemetry/useRudderStack';
import { VexoSecureStore } from './secureStore';

/** An attendee or organizer. */
export type AccountAuth = { type: 'account'; userId: string; token: string };
/** Door staff, signed in with the PIN of one event. */
export type PinAuth = { type: 'pin'; pinId: string; pin: string; groupId: string; eventId: string; token: string };
export type SessionAuth = AccountAuth | PinAuth;

/** Who this is, in one id. Door staff go by the id of their PIN, never by the PIN. */
export const identityOf = (auth: SessionAuth) => (auth.type === 'pin' ? auth.pinId : auth.userId);

const KEY = 'auth';

export async function getAuthFromStore(): Promise<SessionAuth | null> {
  const stored = await VexoSecureStore.getItem(KEY);
  if (!stored) return null;
  try {
    return JSON.parse(String(stored));
  } catch {
    // The parser's own message would quote the session token.
    console.error('[useAuthSecureStore] getAuthFromStore failed');
    return null;
  }
}

export const storeAuth = (auth: SessionAuth) => VexoSecureStore.setItem(KEY, JSON.stringify(auth));

/**
 * Removes the stored session if it is the own one: in a browser another tab may have signed in since.
 * Never fails, as nothing may keep a logout from its end.
 */
export async function clearAuthFromStore(isOwn: (stored: SessionAuth) => boolean) {
  try {
    const stored = await getAuthFromStore();
    if (!stored || isOwn(stored)) await VexoSecureStore.removeItem(KEY);
    await rudderStackClient?.reset(true);
  } catch (error) {
    console.error('[useAuthSecureStore] Failed to clear auth from store:', error);
  }
}

/** Tells analytics who uses the app. */
export async function identify(auth: SessionAuth) {
  try {
    await rudderStackClient?.identify(identityOf(auth), { type: auth.type }, {});
  } catch (error) {
    captureException(error);
  }
}
