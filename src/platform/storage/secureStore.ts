import * as SecureStore from 'expo-secure-store';

const options: SecureStore.SecureStoreOptions = {
  keychainService: 'com.vexo.auth',
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  requireAuthentication: false,
};

/** The phone's keychain. Every operation may fail, for one while the phone is locked. */
export const secureStore = {
  isAvailable: () => SecureStore.isAvailableAsync(),
  get: (key: string) => SecureStore.getItemAsync(key, options),
  set: (key: string, text: string) => SecureStore.setItemAsync(key, text, options),
  remove: (key: string) => SecureStore.deleteItemAsync(key, options),
};
