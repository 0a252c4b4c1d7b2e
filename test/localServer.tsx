import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, cleanup, render, screen, waitFor } from '@testing-library/react-native';
import { ExpoRoot, Slot, useUnstableGlobalHref } from 'expo-router';
import { HeaderHeightContext } from 'expo-router/react-navigation';
import { getMockContext } from 'expo-router/testing-library';
import { type ReactElement, useEffect } from 'react';
import { AuthAnywhereModalWrapper } from '@/features/sign-in/AuthAnywhereModalWrapper';
import { queryClient } from '@/services/api/trpc';
import { patience } from '@/services/api/useWrite';
import { forgetWishes } from '@/services/api/wishes';
import { NavigationReadySignal } from '@/services/navigation/readiness';
import { loadSession, setAuth } from '@/services/session/session';
import { Providers } from '@/start/Providers';
import { AlertHost } from '@/ui/foundation/overlays/AlertHost';
import { type App, createApp } from '../server/app';
import { callAs } from '../server/test/callAs';
import { makeLean } from '../server/test/leanServer';
import { sampleRecords } from '../server/test/sampleRecords';
import { callIdIn, mendOutage, patienceOfTests, throughOutage, watchOutcomes } from './outage';

// What the animation library's own stand-in for tests leaves out.
Object.assign(jest.requireMock('react-native-reanimated'), {
  useReducedMotion: () => true,
  useFrameCallback: () => ({ setActive() {} }),
});

// Importing this file gives each test a fresh server, in the same process, and a visitor who has used the app before.
let app: App;
let isOnline: boolean;
let interceptions: Map<string, Interception>;
let calls: { procedure: string; id: string | null; input: unknown }[];

type Interception = (answer: () => Promise<Response>) => Promise<Response>;

const networkFailure = () => new TypeError('Network request failed');

const { log, warn } = console;

watchOutcomes((procedure) => !isOnline || interceptions.has(procedure));

beforeEach(async () => {
  // What a development build tells of itself: its start, and everything that it tracks.
  jest.spyOn(console, 'log').mockImplementation((...line) => {
    if (!/^(\[NavigationReady\]|👉|🧿)/u.test(String(line[0]))) log(...line);
  });
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  // Tests have no vendors' keys.
  jest.spyOn(console, 'warn').mockImplementation((...line) => {
    if (!String(line[0]).startsWith('[Mixpanel] The token is missing')) warn(...line);
  });
  app = createApp({ secret: 'test', isDevelopment: true });
  isOnline = true;
  interceptions = new Map();
  calls = [];
  globalThis.fetch = async (address, init) => {
    const server = app;
    const answer = async () => {
      if (!isOnline) throw networkFailure();
      return server.handle(new Request(address, init));
    };
    if (!isOnline) return answer();
    const procedure = /\/trpc\/([\w.]+)/.exec(String(address))?.[1];
    if (!procedure) return answer();
    const id = callIdIn(init);
    if (!id || !calls.some((call) => call.id === id))
      calls.push({ procedure, id, input: typeof init?.body === 'string' ? JSON.parse(init.body) : undefined });
    return throughOutage(procedure, init, () => interceptions.get(procedure)?.(answer) ?? answer());
  };
  const defaults = queryClient.getDefaultOptions();
  queryClient.setDefaultOptions({ ...defaults, queries: { ...defaults.queries, retryDelay: 0 } });
  Object.assign(patience, patienceOfTests);
  mendOutage();
  await AsyncStorage.setItem('has_used_app_before', 'yup!');
  await loadSession();
});

afterEach(() => {
  cleanup();
  setAuth(null);
  queryClient.clear();
  forgetWishes();
});

/** Stands between the app and a procedure, until the function that it returns is called. */
function intercept(procedure: string, interception: Interception) {
  interceptions.set(procedure, interception);
  return () => void interceptions.delete(procedure);
}

/** Procedures go by their whole path, such as "events.getEventByUrl". What changes one returns its undoing. */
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
  /** From now on the answers hold no more than the app may count on from any server. */
  becomeLean() {
    app = makeLean(app);
  },
  intercept,
  /** Its calls never arrive. */
  cutOff: (procedure: string) => intercept(procedure, () => Promise.reject(networkFailure())),
  /** Its calls are carried out, but their answers get lost. */
  loseAnswers: (procedure: string) =>
    intercept(procedure, (answer) => answer().then(() => Promise.reject(networkFailure()))),
  /** Its next call is carried out, but the answer gets lost. */
  loseNextAnswer(procedure: string) {
    const mend = intercept(procedure, async (answer) => {
      mend();
      await answer();
      throw networkFailure();
    });
  },
  /** Its calls are refused with this message. */
  refuse: (procedure: string, message: string, code = 'BAD_REQUEST') =>
    intercept(procedure, async () =>
      Response.json({ error: { message, code: -32600, data: { code } } }, { status: 400 }),
    ),
  /** Its calls wait on their way to the server. */
  hold(procedure: string) {
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    intercept(procedure, (answer) => released.then(answer));
    return release;
  },
  /** The inputs of its calls so far. One that was sent again is still one. */
  callsTo: (procedure: string) => calls.filter((call) => call.procedure === procedure).map(({ input }) => input),
  /** Somebody else's client, for what happens on other phones meanwhile. */
  as: (who?: string) => callAs(app, who),
};

/** Records of the sample world by their names: `sample.event('neon-harbour')`. */
export const sample = sampleRecords(() => app.world);

/** Every call has its answer, also those that an answer has set off, and the screen shows them. */
export async function answered() {
  const nextTimer = () => act(() => new Promise((resolve) => setTimeout(resolve)));
  // Screens hear of an answer one timer after the cache has it.
  for (let quietTurns = 0; quietTurns < 2; ) {
    await nextTimer();
    quietTurns = queryClient.isFetching() || queryClient.isMutating() ? 0 : quietTurns + 1;
  }
}

// By their number: a failed comparison prints the element, and that takes longer than the wait may.
export const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryAllByText(text).length).toBe(0));

/** Signs in one of the people of the sample world, such as "ada" or "olivia". */
export function signInAs(handle: string) {
  const account = sample.account(handle);
  setAuth({ type: 'account', userId: account._id, token: app.sessions.issue({ id: account._id, type: 'account' }) });
}

/** Signs in door staff with a PIN of the sample world. */
export function signInWithPin(code = 'DOOR01') {
  const { _id: pinId, pin, groupId, eventId } = sample.pin(code);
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
      {/* A slot has no header, and a page asks for its height. */}
      <HeaderHeightContext value={64}>
        <Slot />
      </HeaderHeightContext>
      <NavigationReadySignal />
      <AlertHost />
    </Providers>
  );
}
