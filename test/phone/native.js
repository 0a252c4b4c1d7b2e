// Only the native halves are faked: each library's own JavaScript runs.

/** A native module whose every function succeeds with nothing. */
const obliging = (known = {}) =>
  new Proxy(known, {
    get(_, name) {
      if (name in known || typeof name !== 'string' || name === 'then') return known[name];
      return name === 'getConstants' ? () => ({}) : async () => {};
    },
  });

const { NativeModules: nativeModules, Linking } = require('react-native');
for (const name of [
  'ActionSheetManager',
  'KeyboardController',
  'MixpanelReactNative',
  'NfcManager',
  'OnrampSdk',
  'PCAppsFlyer',
  'RNAppsFlyer',
  'RNCDatePicker',
  'RNCMaterialDatePicker',
  'RNCMaterialTimePicker',
  'RNCTimePicker',
  'RNCWebViewModule',
  'RNRudderSdkModule',
  'RNShare',
  'RNViewShot',
  'StatusBarManagerCompat',
  'StripeSdk',
  'VolumeManager',
  'VolumeManagerSilentListener',
])
  Object.defineProperty(nativeModules, name, { configurable: true, value: obliging() });

for (const name of [
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoScreenCapture',
  'ExpoTopicSubscriptionModule',
  'ExpoUI',
])
  globalThis.expo.modules[name] ??= { setNotificationChannelAsync: async () => {} };
globalThis.expo.modules.ExpoUI.getMaterialColors = () => ({});

// A phone that has no card reader in it.
Object.defineProperty(nativeModules, 'StripeTerminalReactNative', {
  configurable: true,
  value: obliging({
    getConstants: () => new Proxy({}, { get: (_, eventName) => eventName }),
    initialize: async () => ({}),
    discoverReaders: async () => ({}),
    cancelDiscovering: async () => ({}),
  }),
});

// Its library would go on sending its maker a log, long after the test.
jest.mock('../../node_modules/@stripe/stripe-terminal-react-native/lib/commonjs/logger/batchUploader', () => ({
  ...jest.requireActual('../../node_modules/@stripe/stripe-terminal-react-native/lib/commonjs/logger/batchUploader'),
  RealScheduler: class {
    schedule() {}
    cancel() {}
  },
}));

// A phone with one camera, which sees nothing, and for which the app has not asked yet.
jest.mock('react-native-nitro-modules', () => {
  const hybrid = (known = {}) =>
    new Proxy(known, {
      get: (_, name) => (name in known || typeof name !== 'string' || name === 'then' ? known[name] : answer(name)),
    });
  const answer = (name) => (/^(add|create\w+(Output|Manager))/.test(name) ? () => hybrid() : async () => hybrid());
  const cameraDevices = [{ id: '0', position: 'back', isVirtualDevice: false, hasTorch: true }];
  async function configure() {
    if (camera.cameraPermissionStatus !== 'authorized') throw new Error('Camera Permission not yet granted!');
    return [hybrid()];
  }
  const camera = hybrid({
    cameraPermissionStatus: 'not-determined',
    async requestCameraPermission() {
      await new Promise((answered) => setTimeout(answered, 20));
      camera.cameraPermissionStatus = 'authorized';
      return true;
    },
    createDeviceFactory: async () => hybrid({ cameraDevices }),
    createCameraSession: async () => hybrid({ configure }),
  });
  const isLinked = (name) =>
    jest.requireActual('react-native').Platform.OS === 'android' || !name.startsWith('Barcode');
  return {
    NitroModules: {
      createHybridObject(name) {
        if (isLinked(name)) return camera;
        throw new Error(`iPhones have no ${name}`);
      },
    },
    callback: (f) => ({ f }),
    getHostComponent: (name) => name,
  };
});

for (const name of ['openURL', 'canOpenURL', 'openSettings']) Linking[name].mockImplementation(async () => true);

const mockGranted = async () => ({ granted: true, status: 'granted', canAskAgain: true });
const mockKeychain = new Map();

jest.mock('../../node_modules/expo-secure-store/build/ExpoSecureStore', () => ({
  getValueWithKeyAsync: async (key) => mockKeychain.get(key) ?? null,
  setValueWithKeyAsync: async (value, key) => void mockKeychain.set(key, value),
  deleteValueWithKeyAsync: async (key) => void mockKeychain.delete(key),
}));
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  getIpAddressAsync: async () => '',
  addNetworkStateListener: () => ({ remove() {} }),
}));
jest.mock('expo-contacts', () => ({
  ContactField: {},
  Contact: { getAllDetails: async () => [] },
  getPermissionsAsync: mockGranted,
  requestPermissionsAsync: mockGranted,
}));
jest.mock('expo-calendar', () => ({
  requestCalendarPermissions: mockGranted,
  getDefaultCalendarSync: () => ({ createEvent: async () => {} }),
}));
jest.mock('expo-notifications/build/NotificationsEmitter', () => ({
  ...jest.requireActual('expo-notifications/build/NotificationsEmitter'),
  getLastNotificationResponse: () => null,
}));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
// No view has a native tag here, and the scroll view that follows the keyboard asks for one.
jest.mock('../../node_modules/react-native-keyboard-controller/lib/commonjs/utils/findNodeHandle', () => ({
  findNodeHandle: () => 1,
}));
// Ciphers: the library's own code for browsers, over Node's.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () => jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'));
// jest-expo poses as the sandbox client, where the app leaves its own native libraries out.
jest.mock('expo/src/environment/ExpoGo', () => ({
  isRunningInExpoGo: () => false,
  getExpoGoProjectConfig: () => null,
}));
// The router's testing library would replace the animation library with a stub that can't start the app.
jest.mock('expo-router/build/testing-library/mocks', () => ({}));

// What Hermes lacks, and the type check allows.
const lacking = [
  [Array.prototype, ['toSorted']],
  [Array, ['fromAsync']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Promise, ['withResolvers', 'try']],
  [RegExp, ['escape']],
  [
    Intl,
    ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale', 'supportedValuesOf'],
  ],
  [globalThis, ['FinalizationRegistry', 'localStorage', 'document']],
];
for (const [owner, names] of lacking) for (const name of names) delete owner[name];

// Libraries say this of themselves as they load.
const { warn } = console;
console.warn = (...line) => String(line[0]).startsWith('Deep imports') || warn(...line);
