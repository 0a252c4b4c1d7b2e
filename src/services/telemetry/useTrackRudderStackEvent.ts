/*
 * Sends events and screen views to RudderStack. The tables of names are turned into one function
 * per entry, and these, like the two profile views written by hand, end in `trackEvent` or
 * `trackScreenView`. Both get their common properties from `describe`, which reads the session and
 * the device's id at the time of the call. They catch and report every failure, so the returned
 * promises resolve either way.
 */
import { transformExperimentToParams } from '@/domain/featureFlags';
import { getFormattedEnvironment } from '../environment';
import { accountIdOf, getSession } from '../session/session';
import { plainEvents, screens, valueEvents } from './rudderStackEvents';
import type { RudderStackParams } from './rudderStackParams';
import { captureException } from './sentry';
import { getStableIDSingleton } from './stableId';
import { rudderStackClient } from './useRudderStack';
import { withoutSecrets } from './withoutSecrets';

export type TrackEventOptions<Params = Record<string, unknown>> = {
  params?: Params & { sessionID?: string };
  experiment?: Parameters<typeof transformExperimentToParams>[0];
};
/**
 * A function without an entry in `RudderStackParams` gets `unknown`, which leaves `sessionID` as
 * the only param it can name.
 */
type OptionsOf<Tracker> = TrackEventOptions<
  Tracker extends keyof RudderStackParams ? RudderStackParams[Tracker] : unknown
>;
type EventValue = string | number | boolean;

async function trackEvent(event: string, value: EventValue, options?: TrackEventOptions) {
  try {
    // Inside the try block, because reading the id or building the properties may fail as well as
    // sending.
    const properties = await describe(options);
    // The properties come after `value`, so a param with that name would replace it. Without a
    // client nothing is sent, but the development log still appears.
    await rudderStackClient?.track(event, { value, ...properties });
    if (getFormattedEnvironment() === 'development') console.log('👉 trackEvent', event, value, properties);
  } catch (error) {
    captureException(error);
  }
}

async function trackScreenView(screen: string, options?: TrackEventOptions) {
  try {
    const properties = await describe(options);
    await rudderStackClient?.screen(screen, properties);
    if (getFormattedEnvironment() === 'development') console.log('🧿 trackScreenView', screen, properties);
  } catch (error) {
    captureException(error);
  }
}

/** Where two sources have a property of the same name, the later one wins. */
async function describe({ params = {}, experiment }: TrackEventOptions = {}) {
  const { auth } = getSession();
  const { statsigCustomIDs, properties } = buildStatsigCustomIDs(await getStableIDSingleton(), params);
  // The filter runs last, over the merged object, so it also covers what the caller and the
  // experiment add.
  return withoutSecrets({
    userId: accountIdOf(auth),
    statsigCustomIDs,
    environment: getFormattedEnvironment(),
    ...properties,
    ...transformExperimentToParams(experiment),
  });
}

/** Moves a session's id from the properties to the ids. */
function buildStatsigCustomIDs(stableID: string, params: Record<string, unknown>) {
  const { sessionID, ...properties } = params;
  // A flat list of names and values in turn: `{ sessionID: 's1', tab: 'x' }` gives `['stableID',
  // id, 'sessionID', 's1']` and leaves `{ tab: 'x' }` as properties.
  const statsigCustomIDs = ['stableID', stableID];
  if ('sessionID' in params) statsigCustomIDs.push('sessionID', String(sessionID));
  return { statsigCustomIDs, properties };
}

/** `Value` is what a function takes before its options. */
type Trackers<Names, Value extends unknown[]> = {
  /**
   * Keeps each function's name, so that its options can be typed by its own entry.
   */
  [Tracker in keyof Names]: (...given: [...Value, options?: OptionsOf<Tracker>]) => Promise<void>;
};

/**
 * `Object.fromEntries` loses the names in its type, hence the cast. The compiler doesn't check
 * that the result fits.
 */
const makeTrackers = <Names extends Record<string, string>, Value extends unknown[] = []>(
  names: Names,
  make: (name: string) => (...given: [...Value, options?: TrackEventOptions]) => Promise<void>,
) =>
  Object.fromEntries(Object.entries(names).map(([tracker, name]) => [tracker, make(name)])) as Trackers<Names, Value>;

/**
 * Built once when the module loads, so the hook returns the same object on every render. For a
 * name that occurs twice the later entry wins, and the handwritten functions come last. Plain
 * events send `true` as their value.
 */
const trackers = {
  ...makeTrackers<typeof valueEvents, [value: EventValue]>(
    valueEvents,
    (event) => (value, options) => trackEvent(event, value, options),
  ),
  ...makeTrackers<typeof plainEvents>(plainEvents, (event) => (options) => trackEvent(event, true, options)),
  ...makeTrackers<typeof screens>(screens, (screen) => (options) => trackScreenView(screen, options)),

  async trackGroupProfileView(groupProfileId: string) {
    // Awaited so that the screen arrives before the event. A failed screen view is caught inside,
    // and the event still goes out.
    await trackScreenView('group_profile_view', { params: { groupProfileId } });
    await trackEvent('group_profile_view', groupProfileId);
  },
  async trackAttendeeProfileView(attendeeProfileId: string, options?: OptionsOf<'trackAttendeeProfileView'>) {
    // The caller's options go to the event only; the screen view gets nothing but the id.
    await trackScreenView('attendee_profile_view', { params: { attendeeProfileId } });
    await trackEvent('attendee_profile_view', attendeeProfileId, options);
  },
};

/** One function for each event. None of them fails, and nobody waits for them. */
export const useTrackRudderStackEvent = () => trackers;
