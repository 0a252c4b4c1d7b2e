/*
 * Sends the events of the sign-in modal to Mixpanel under names composed from the action and the
 * page.
 */
import { type MixpanelEvent, useMixpanel } from './useMixpanel';

type Action = { action: string };

/**
 * With 'View' and 'Event' the name is `Mobile-  View-  Event Auth Modal`; without a title it is
 * `Mobile-  View-  Auth Modal`. The double blanks belong to the name.
 */
export const buildAuthModalMixpanelEventName = ({ action, pageTitle }: Action & { pageTitle?: string }) =>
  `Mobile-  ${action}-  ${pageTitle ? `${pageTitle} ` : ''}Auth Modal`;

export function useTrackAuthModalMixpanelEvent({
  pageTitle,
  mixpanelEventParams,
}: { pageTitle?: string } & Pick<MixpanelEvent, 'mixpanelEventParams'> = {}) {
  const { trackEvent } = useMixpanel();
  // Also returned by itself, for callers that need the event without sending it.
  const buildEventParams = ({ action }: Action): MixpanelEvent => ({
    eventName: buildAuthModalMixpanelEventName({ action, pageTitle }),
    mixpanelEventParams,
  });
  return { buildEventParams, trackEvent: (action: Action) => trackEvent(buildEventParams(action)) };
}
