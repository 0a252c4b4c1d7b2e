import AsyncStorage from '@react-native-async-storage/async-storage';
import { cleanup, render } from '@testing-library/react-native';
import { ExpoRoot, Slot, useUnstableGlobalHref } from 'expo-router';
import { getMockContext } from 'expo-router/testing-library';
import { type ReactElement, useEffect } from 'react';
import { AuthAnywhereModalWrapper } from '@/features/sign-in/AuthAnywhereModalWrapper';
import { queryClient } from '@/services/api/trpc';
import { NavigationReadySignal } from '@/services/navigation/readiness';
import { loadSession, setAuth } from '@/services/session/session';
import { Providers } from '@/start/Providers';
import { AlertHost } from '@/ui/foundation/overlays/AlertHost';
import { type App, createApp } from '../server/app';

// Importing this file gives each test a fresh server, in the same process, and a visitor who has used the app before.
let app: App;
let isOnline: boolean;

const { log, warn } = console;

beforeEach(async () => {
  // What a development build tells of itself: its start, and everything that it tracks.
  jest.spyOn(console, 'log').mockImplementation((...line) => {
    if (!/^(\[NavigationReady\]|👉|🧿)/u.test(String(line[0]))) log(...line);
  });
  // Tests have no vendors' keys.
  jest.spyOn(console, 'warn').mockImplementation((...line) => {
    if (!String(line[0]).startsWith('[Mixpanel] The token is missing')) warn(...line);
  });
  app = createApp({ secret: 'test', isDevelopment: true });
  isOnline = true;
  globalThis.fetch = async (address, init) => {
    if (!isOnline) throw new TypeError('Network request failed');
    return app.handle(new Request(address, init));
  };
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retryDelay: 0 } });
  await AsyncStorage.setItem('has_used_app_before', 'yup!');
  await loadSession();
});

afterEach(() => {
  cleanup();
  setAuth(null);
  queryClient.clear();
});

export const localServer = {
  /** What the server knows; tests may change it. */
  get world() {
    return app.world;
  },
  breakNetwork() {
    isOnline = false;
  },
  mendNetwork() {
    isOnline = true;
  },
};

/** Signs in one of the people of the sample world, such as "ada" or "olivia". */
export function signInAs(username: string) {
  const account = [...app.world.accounts.values()].find((candidate) => candidate.username === username);
  if (!account) throw new Error(`The sample world has no ${username}`);
  setAuth({ type: 'account', userId: account._id, token: app.sessions.issue({ id: account._id, type: 'account' }) });
}

/** Signs in door staff with a PIN of the sample world. */
export function signInWithPin(code = 'DOOR01') {
  const record = [...app.world.scannerPins.values()].find(({ pin }) => pin === code);
  if (!record) throw new Error(`The sample world has no PIN ${code}`);
  const { _id: pinId, pin, groupId, eventId } = record;
  setAuth({ type: 'pin', pinId, pin, groupId, eventId, token: app.sessions.issue({ id: pinId, type: 'pin' }) });
}

/**
 * Draws a screen, or a part of one, as the app would. `route` and `url` are for screens that read their address:
 * `renderInApp(<EventPage />, { route: 'e/[url]', url: '/e/neon-harbour' })`. Every other address is an empty screen;
 * `currentAddress()` tells where the app went.
 */
export function renderInApp(element: ReactElement, { route = 'index', url = '/' } = {}) {
  process.env.EXPO_ROUTER_IMPORT_MODE = 'sync';
  const context = getMockContext({
    _layout: AppLayout,
    [route]: () => element,
    '[...elsewhere]': () => null,
  });
  return render(<ExpoRoot context={context} location={url} />);
}

let address: string;

/** Where the app is, with its parameters, such as "/search?tab=events". */
export const currentAddress = () => address;

function AppLayout() {
  const current = useUnstableGlobalHref();
  useEffect(() => {
    address = current;
  }, [current]);
  return (
    <Providers>
      <AuthAnywhereModalWrapper />
      <Slot />
      <NavigationReadySignal />
      <AlertHost />
    </Providers>
  );
}
