import { transformExperimentToParams } from '@/domain';
import { getFormattedEnvironment } from '../environment';
import { getSession, isAccountAuth } from '../session/session';
import { plainEvents, screens, valueEvents } from './rudderStackEvents';
import { captureException } from './sentry';
import { getStableIDSingleton } from './stableId';
import { rudderStackClient } from './useRudderStack';
import { withoutSecrets } from './withoutSecrets';

export type TrackEventOptions = {
  params?: Record<string, unknown>;
  experiment?: Parameters<typeof transformExperimentToParams>[0];
};
type EventValue = string | number | boolean;

async function trackEvent(event: string, value: EventValue, options?: TrackEventOptions) {
  try {
    const properties = await describe(options);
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

/** The later of two properties with one name wins. */
async function describe({ params = {}, experiment }: TrackEventOptions = {}) {
  const { auth } = getSession();
  const { sessionID, ...properties } = params;
  const statsigCustomIDs = ['stableID', await getStableIDSingleton()];
  if ('sessionID' in params) statsigCustomIDs.push('sessionID', String(sessionID));
  return withoutSecrets({
    userId: isAccountAuth(auth) ? auth.userId : undefined,
    statsigCustomIDs,
    environment: getFormattedEnvironment(),
    ...properties,
    ...transformExperimentToParams(experiment),
  });
}

const makeTrackers = <Names extends Record<string, string>, Tracker>(names: Names, make: (name: string) => Tracker) =>
  Object.fromEntries(Object.entries(names).map(([tracker, name]) => [tracker, make(name)])) as Record<
    keyof Names,
    Tracker
  >;

const trackers = {
  ...makeTrackers(
    valueEvents,
    (event) => (value: EventValue, options?: TrackEventOptions) => trackEvent(event, value, options),
  ),
  ...makeTrackers(plainEvents, (event) => (options?: TrackEventOptions) => trackEvent(event, true, options)),
  ...makeTrackers(screens, (screen) => (options?: TrackEventOptions) => trackScreenView(screen, options)),

  async trackGroupProfileView(groupProfileId: string) {
    await trackScreenView('group_profile_view', { params: { groupProfileId } });
    await trackEvent('group_profile_view', groupProfileId);
  },
  async trackAttendeeProfileView(attendeeProfileId: string, options?: TrackEventOptions) {
    await trackScreenView('attendee_profile_view', { params: { attendeeProfileId } });
    await trackEvent('attendee_profile_view', attendeeProfileId, options);
  },
};

/** One function for each event. None of them fails, and nobody waits for them. */
export const useTrackRudderStackEvent = () => trackers;
