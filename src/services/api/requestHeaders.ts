/*
 * Builds the headers that describe a request's sender: one part from the session it is given, the
 * other from the device, the app and the analytics ids. The current route is kept in a module
 * variable, which `trackPath` sets and `describeDevice` reads.
 */
import * as Application from 'expo-application';
import { Platform } from 'react-native';
import { STATSIG_STABLE_ID_HEADER_KEY } from '@/domain/featureFlags';
import { NATIVE_OS_HEADER_KEY, NATIVE_VERSION_HEADER_KEY } from '@/domain/headers';
import type { Session } from '../session/session';
import { settleWithin } from '../settleWithin';
import { getStableIDSingleton } from '../telemetry/stableId';
import { getAnonymousId, rudderStackClient } from '../telemetry/useRudderStack';

type Headers = Record<string, string>;

const ANALYTICS_TIMEOUT_MS = 1000;

let trackedPath = '/';
/**
 * `['events', '42']` becomes `/events/42`, and no segments give `/`.
 */
export const trackPath = (segments: readonly string[]) => {
  trackedPath = `/${segments.join('/')}`;
};

export function describeSession({ auth, iterableSession }: Session): Headers {
  return withoutGaps({
    'X-JWT-Token': auth?.token,
    'X-VEXO-Native-Iterable-Campaign': iterableSession?.campaignId,
    'X-VEXO-Native-Iterable-Template': iterableSession?.templateId,
  });
}

/**
 * The ids are awaited side by side, so slow ones share one time limit instead of adding up. The
 * path is read after that wait, and is the one current by then.
 */
export async function describeDevice(): Promise<Headers> {
  // Analytics may be late or broken; the request leaves without them then.
  const [anonymousId, sessionId, stableId] = await Promise.all([
    settleWithin(ANALYTICS_TIMEOUT_MS, getAnonymousId()),
    settleWithin(ANALYTICS_TIMEOUT_MS, Promise.resolve(rudderStackClient?.getSessionId())),
    settleWithin(ANALYTICS_TIMEOUT_MS, getStableIDSingleton()),
  ]);
  // The build header takes what follows the last dot: `1.2.345` gives `345`, a plain `345` stays,
  // and a missing version gives `0`.
  return {
    [NATIVE_OS_HEADER_KEY]: Platform.OS,
    [NATIVE_VERSION_HEADER_KEY]: Application.nativeApplicationVersion ?? '',
    'X-VEXO-Native-Application-Build': Application.nativeBuildVersion?.split('.').at(-1) ?? '0',
    'X-VEXO-Native-Application-Name': Application.applicationName ?? '',
    'x-tracking-context': JSON.stringify({ page: { path: trackedPath } }),
    ...withoutGaps({
      'X-Rudderstack-Anonymous-Id': anonymousId,
      'X-Rudderstack-Session-Id': sessionId,
      [STATSIG_STABLE_ID_HEADER_KEY]: stableId,
    }),
  };
}

/** Leaves out what is absent, empty or 0. */
function withoutGaps(headers: Record<string, string | number | null | undefined>): Headers {
  // Has to come before `String`, which would turn a missing token into the text "undefined".
  const present = Object.entries(headers).filter(([, value]) => value);
  return Object.fromEntries(present.map(([name, value]) => [name, String(value)]));
}
