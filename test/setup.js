require('react-native-gesture-handler/jestSetup');
// The browsers' twins ask what a browser can do.
globalThis.CSS = { supports: () => true };
// The recycling list draws what fits on the screen, so it needs measures.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (width, height) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(390, 844),
    measureFirstChildLayout: box(390, 844),
    measureItemLayout: box(100, 100),
  };
});
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...require('@gorhom/bottom-sheet/mock'),
  ...require('./bottomSheet'),
}));
jest.mock('@react-native-async-storage/async-storage', () => {
  const store = require('@react-native-async-storage/async-storage/jest/async-storage-mock');
  return { __esModule: true, ...store, default: store }; // Statsig reads .default without the usual interop
});
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: () => require('node:crypto').randomUUID(),
}));
// The app's own settings, which a native build would embed.
jest.mock('../node_modules/expo-constants/build/ExponentConstants', () => ({
  __esModule: true,
  default: {
    executionEnvironment: 'standalone',
    manifest: {
      name: 'Vexo',
      slug: 'vexo',
      scheme: 'vexo',
      extra: {
        apiUrl: 'http://localhost:4000',
        productionOrigin: 'http://127.0.0.1:4000',
        stagingOrigin: 'http://127.0.0.1:4000',
        appVariant: 'production',
        profile: 'local',
        urlScheme: 'vexo',
      },
    },
  },
}));
// Expo modules whose classes extend native ones at import.
const mockPlayer = {
  play() {},
  pause() {},
  remove() {},
  release() {},
  replace() {},
  seekTo: async () => {},
  addListener: () => ({ remove() {} }),
};
jest.mock('expo-audio', () => ({
  useAudioPlayer: () => mockPlayer,
  createAudioPlayer: () => mockPlayer,
  useAudioPlayerStatus: () => ({ playing: false, currentTime: 0, duration: 0 }),
  setAudioModeAsync: async () => {},
}));
jest.mock('expo-video', () => ({
  useVideoPlayer: () => mockPlayer,
  createVideoPlayer: () => mockPlayer,
  setVideoCacheSizeAsync: async () => {},
  VideoView: require('react-native').View,
}));
jest.mock('expo-network', () => ({ getNetworkStateAsync: async () => ({}), getIpAddressAsync: async () => '' }));
// The animation library's own mock is too thin for the grid. Dragging is left to the journeys.
jest.mock('react-native-sortables', () => {
  const { createElement, Fragment } = require('react');
  const Grid = ({ data, renderItem }) =>
    data.map((item, index) => createElement(Fragment, { key: item.id }, renderItem({ item, index })));
  return { __esModule: true, default: { Grid } };
});
