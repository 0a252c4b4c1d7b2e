import { nativeApplicationVersion } from 'expo-application';
import { useEffect, useEffectEvent } from 'react';
import { onScreenshot } from '@/platform/device/screenshots';
import { settings } from '@/platform/device/settings';
import { type MixpanelClient, startMixpanel } from '@/platform/vendors/mixpanel';
import { accountIdOf, getSession } from '../session/session';
import { useScreenParams } from './screenParams';
import { captureException } from './sentry';
import { getAnonymousId } from './useRudderStack';
import { withoutConsent, withoutSecrets } from './withoutSecrets';

/** The name is sent exactly as written, blanks included. */
export type MixpanelEvent = { eventName: string; mixpanelEventParams?: object };

let client: Promise<MixpanelClient | null> | undefined;

/** The client starts with the first event, so that nothing waits for it. */
function getClient() {
  client ??= startClient().catch((error) => {
    captureException(error);
    return null;
  });
  return client;
}

async function startClient() {
  if (settings.mixpanelKey) return startMixpanel(settings.mixpanelKey);
  console.warn('[Mixpanel] The token is missing from the build configuration key mixpanelKey');
  return null;
}

async function send({ eventName, mixpanelEventParams }: MixpanelEvent, routeParams: object) {
  const { auth } = getSession();
  const userId = accountIdOf(auth);
  const mixpanel = await getClient();
  if (!mixpanel) return;
  const anonymousId = await getAnonymousId();
  try {
    mixpanel.registerSuperProperties({ app_version_string: nativeApplicationVersion, distinct_id: anonymousId });
  } catch (error) {
    captureException(error);
  }
  if (userId) await mixpanel.identify(userId);
  mixpanel.track(
    eventName,
    withoutSecrets({ ...mixpanelEventParams, userId, ...withoutConsent(routeParams), agent: 'mobile-app' }),
  );
}

/** `trackEvent` adds who is signed in and the parameters of the calling screen. It never fails. */
export function useMixpanel() {
  const routeParams = useScreenParams();
  return {
    trackEvent: (event: MixpanelEvent): Promise<void> =>
      send(event, routeParams).catch((error) => captureException(error)),
  };
}

/** Counts the screenshots that are taken while the calling screen is open. */
export function useTrackScreenshotMixpanelEvent(location: string, enabled = true) {
  const { trackEvent } = useMixpanel();
  const track = useEffectEvent(() =>
    trackEvent({ eventName: 'Mobile- Screenshot', mixpanelEventParams: { location } }),
  );

  useEffect(() => (enabled ? onScreenshot(track) : undefined), [enabled]);
}
