import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

const options: SecureStore.SecureStoreOptions = {
  keychainService: 'com.vexo.auth',
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  requireAuthentication: false,
};

/** All that the app has ever kept here. The system can't list it. */
const KEYS = ['auth', 'sc', 'sealed-store', 'stableID'];
const MARK = 'secure-store-is-ours';

let cleared: Promise<void> | undefined;

/**
 * iOS keeps the keychain of an app that is deleted, and whoever installs the app again would be its former owner.
 * Plain storage goes with the app, so an installation that finds it empty is a new one.
 */
async function clearOnceInstalled() {
  const kept = await AsyncStorage.getAllKeys();
  if (kept.length === 0) await Promise.all(KEYS.map((key) => SecureStore.deleteItemAsync(key, options)));
  if (!kept.includes(MARK)) await AsyncStorage.setItem(MARK, 'yes');
}

async function whenOurs<Result>(operation: () => Promise<Result>) {
  // Plain storage that can't be read, for one before the phone's first unlock, says nothing of the installation.
  cleared ??= clearOnceInstalled().catch(() => {});
  await cleared;
  return operation();
}

/** The phone's keychain. Every operation may fail, for one while the phone is locked. */
export const secureStore = {
  isAvailable: () => SecureStore.isAvailableAsync(),
  get: (key: string) => whenOurs(() => SecureStore.getItemAsync(key, options)),
  set: (key: string, text: string) => whenOurs(() => SecureStore.setItemAsync(key, text, options)),
  remove: (key: string) => whenOurs(() => SecureStore.deleteItemAsync(key, options)),
};
