import { DEFAULT_EVENTSERIES_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useNavigateToEvent } from '@/shell/navigation/go/event';

interface From {
  /** The organization's id, for the people who run the series. */
  groupId?: string;
  trackingLink?: string;
}

/** Opens an event of a series: its public page, or the organizer's. */
export function useOpenEvent({ groupId, trackingLink = DEFAULT_EVENTSERIES_TRACKING_LINK }: From) {
  const { push } = useSafeRouter();
  const { trackEvent } = useMixpanel();
  const navigateToEvent = useNavigateToEvent();

  return ({ _id, url }: { _id: string; url: string }) => {
    if (!groupId) return navigateToEvent({ url, trackingLink });
    trackEvent({
      eventName: 'Mobile- Multi Session Event- Event Overview Navigate',
      mixpanelEventParams: { eventId: _id },
    });
    push(`/groups/${groupId}/event/${_id}?t=${encodeURIComponent(trackingLink)}`);
  };
}
