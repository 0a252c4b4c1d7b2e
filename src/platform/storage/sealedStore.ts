import AsyncStorage from '@react-native-async-storage/async-storage';
import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { secureStore } from './secureStore';

const KEY_NAME = 'sealed-store';

/** For secrets too large for the keychain. They lie encrypted in plain storage, and the keychain holds the key. */
export const sealedStore = {
  async get(name: string) {
    const [stored, key] = await Promise.all([AsyncStorage.getItem(name), secureStore.get(KEY_NAME)]);
    if (!stored || !key) return null;
    // Android takes only bytes here, whatever the types of expo-crypto allow.
    const sealed = Uint8Array.from(atob(stored), (character) => character.charCodeAt(0));
    const text = await aesDecryptAsync(
      AESSealedData.fromCombined(sealed),
      await AESEncryptionKey.import(key, 'base64'),
    );
    // The ciphers of Android 8 and 9 leave zeros behind it.
    return new TextDecoder().decode(text).replace(/\0+$/, '');
  },
  async set(name: string, text: string) {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await findOrMakeKey());
    await AsyncStorage.setItem(name, await sealed.combined('base64'));
  },
  remove: (name: string) => AsyncStorage.removeItem(name),
};

async function findOrMakeKey() {
  const stored = await secureStore.get(KEY_NAME);
  if (stored) return AESEncryptionKey.import(stored, 'base64');
  const key = await AESEncryptionKey.generate();
  await secureStore.set(KEY_NAME, await key.encoded('base64'));
  return key;
}
