import '@/platform/device/origins';
import path from 'node:path';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen } from '@testing-library/react-native';
import { ExpoRoot } from 'expo-router';
import requireContext from 'expo-router/build/testing-library/require-context-ponyfill';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { queryClient } from '@/services/api/trpc';
import * as reports from '@/services/telemetry/sentry';
import { localServer, signInAs, signInWithPin } from '../localServer';
import { ATTENDEES_OWN, screenFiles, toAddress } from '../routeAddresses';

// Importing this file fails each test in which the app throws, complains, reports an error or shows nonsense.
const faults = new Set<string>();

const OF_THE_TEST_ITSELF =
  /^(\[Mixpanel\] The token|App Start Span|Deep imports|An update to|The current testing env|\[SplashScreenManager\] Hiding)/;
// Of the sign-in link that is opened with nobody's token, and of a visitor's look at an event.
const TOLD = /^(Failed to decode token|Invalid token received|User is not authenticated, cannot track)/;
const NONSENSE = /Party Foul|NaN|Invalid Date|undefined/;
const describe = (fault: unknown) => String((fault as Error)?.stack ?? fault).slice(0, 800);

beforeEach(() => {
  faults.clear();
  for (const kind of ['error', 'warn'] as const)
    jest.spyOn(console, kind).mockImplementation((...line) => {
      if (![OF_THE_TEST_ITSELF, TOLD].some((known) => known.test(String(line[0]))))
        faults.add(`${kind}: ${line.slice(0, 3).map(describe).join(' ')}`);
    });
  jest
    .spyOn(reports, 'captureException')
    .mockImplementation((error) => void faults.add(`reported: ${describe(error)}`));
});

afterEach(() => expect([...faults]).toEqual([]));

function inspect(node: ReactTestRendererNode, parent = '') {
  if (typeof node === 'string') {
    if (node && !/Text|TSpan/.test(parent)) faults.add(`"${node}" stands outside a Text, in ${parent}`);
    if (NONSENSE.test(node)) faults.add(`the screen says "${node}"`);
    return;
  }
  if (/^[a-z]/.test(node.type)) faults.add(`<${node.type}> is a browser's element`);
  const isUnlimited = node.props.allowFontScaling !== false && !node.props.maxFontSizeMultiplier;
  const words = node.type === 'TextInput' ? 'A field' : node.type === 'Text' && parent !== 'Text' && node.children?.[0];
  if (words && isUnlimited) faults.add(`"${words}" follows the system's text size without limit`);
  for (const child of node.children ?? []) inspect(child, node.type);
}

/** Waits until the server has answered everything, then looks at the screen. */
export async function settle() {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  for (let calm = 0, turns = 0; calm < 4 && turns < 200; turns++) {
    await new Promise((resolve) => setTimeout(resolve, 10));
    calm = queryClient.isFetching() + queryClient.isMutating() ? 0 : calm + 1;
  }
  for (const root of [screen.toJSON() ?? []].flat()) inspect(root);
}

/** Starts the whole app at an address. */
export async function openApp(address: string) {
  process.env.EXPO_ROUTER_IMPORT_MODE = 'sync';
  render(<ExpoRoot context={requireContext(path.resolve('src/routes'))} location={address} />);
  await settle();
}

const sessions = {
  'a visitor': () => {},
  'an attendee': () => signInAs('ada'),
  'an organizer': () => signInAs('olivia'),
  'door staff': () => signInWithPin(),
};

export function drawEveryRouteFor(who: keyof typeof sessions) {
  test.each(screenFiles)(`${who} opens %s`, async (file) => {
    sessions[who]();
    if (file.startsWith('(intro)')) await AsyncStorage.removeItem('has_used_app_before');
    await openApp(toAddress(file, localServer.world));
    if (who === 'an organizer' && ATTENDEES_OWN.test(file)) faults.delete('the screen says "Party Foul..."');
  });
}
