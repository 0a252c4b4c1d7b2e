import { useMixpanel } from '@/services/telemetry/useMixpanel';
import type { ExploreTabValue } from '../cardProps';

export function useTrackInteractionsMixpanelEvents(selectedTab: ExploreTabValue) {
  const { trackEvent } = useMixpanel();
  const track = (eventName: string) => void trackEvent({ eventName, mixpanelEventParams: { selectedTab } });
  return {
    trackSaveEvent: (liked: boolean) => liked && track('Mobile-  Save Event-  Explore Page'),
    trackShareEvent: () => track('Mobile-  Share-  Explore Page'),
    trackReportFeedbackEvent: () => track('Mobile-  Send Feedback / Report-  Explore Page'),
  };
}
