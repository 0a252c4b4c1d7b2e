import { openSecretKey } from './browserSecretKey.web';

const storageName = (key: string) => `com.vexo.auth.${key}`;
const memory = new Map<string, string>();

/**
 * A browser has no keychain. Entries lie encrypted in its local storage, under a key that no script can read out.
 * Where there is no such key (a page without https), they are forgotten with the page rather than stored in the clear.
 */
export const secureStore = {
  isAvailable: async () => true,
  async get(key: string) {
    if (memory.has(key)) return memory.get(key) ?? null;
    // A visitor has no entry, and need not wait for the key to learn that.
    const stored = globalThis.localStorage?.getItem(storageName(key));
    const secretKey = stored && (await openSecretKey());
    return secretKey ? decrypt(secretKey, stored) : null;
  },
  async set(key: string, text: string) {
    const secretKey = await openSecretKey();
    if (secretKey) localStorage.setItem(storageName(key), await encrypt(secretKey, text));
    else memory.set(key, text);
  },
  async remove(key: string) {
    memory.delete(key);
    // An entry goes even when its key is missing: the key may be back at the next start, and would open it again.
    globalThis.localStorage?.removeItem(storageName(key));
  },
};

const IV_LENGTH = 12;

async function encrypt(secretKey: CryptoKey, text: string) {
  const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, secretKey, new TextEncoder().encode(text));
  const bytes = [...iv, ...new Uint8Array(sealed)];
  return btoa(bytes.map((byte) => String.fromCharCode(byte)).join(''));
}

/** Null when the entry was made with a key that the browser has dropped since. */
async function decrypt(secretKey: CryptoKey, stored: string) {
  try {
    const bytes = Uint8Array.from(atob(stored), (character) => character.charCodeAt(0));
    const iv = bytes.subarray(0, IV_LENGTH);
    const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, secretKey, bytes.subarray(IV_LENGTH));
    return new TextDecoder().decode(opened);
  } catch {
    return null;
  }
}
