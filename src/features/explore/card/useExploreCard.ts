import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { DEFAULT_VEXO_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { type EventSummary, previewOf } from '@/features/event-feeds/EventSummary';
import { useAudioContext } from '@/features/song/AudioContext';
import {
  useTrackCardViewedMixpanelEvent,
  useTrackEventPageNavigateMixpanelEvent,
} from '@/services/telemetry/exploreMixpanelEvents';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { haptic } from '@/ui/foundation/press/haptics';
import { skipClick } from '@/ui/foundation/press/skipClick';

export type ExploreTabValue = 'forYou' | 'Trending' | 'following' | 'saved';
export type CardPress = { isExploreVideoCard: boolean; videoLoadTime?: number };

export interface ExploreCardProps {
  event: EventSummary;
  index: number;
  /** This is the current card of its list, which may itself be hidden. */
  inViewport: boolean;
  isActiveTab: boolean;
  selectedTab: ExploreTabValue;
  /** Opens the menu of an event. */
  setActiveEvent: (eventId: string) => void;
  onNavigateToEventCallback?: (press: CardPress) => void;
}

/** A card is as large as the window, and follows it when that is resized. */
export const useExploreEventCardDimensions = useDimensions;

/** Whether somebody sees this card. Each visited tab keeps a card "in viewport", and only one may be heard. */
export function useIsCardSeen({ inViewport, isActiveTab }: ExploreCardProps) {
  return useIsFocused() && inViewport && isActiveTab;
}

type Card = ExploreCardProps & CardPress & { flyerAspectRatio?: number };

/** The ways from a card to its event, and what is told about them. */
export function useExploreCard({
  event,
  index: listIndex,
  inViewport,
  selectedTab,
  flyerAspectRatio = 1,
  isExploreVideoCard,
  videoLoadTime,
  setActiveEvent,
  onNavigateToEventCallback,
}: Card) {
  const navigateToEvent = useNavigateToEvent();
  const { isPlaying } = useAudioContext();
  const { trackCardViewedMixpanelEvent } = useTrackCardViewedMixpanelEvent({ isPlaying });
  const { trackEventPageNavigate } = useTrackEventPageNavigateMixpanelEvent({ isPlaying });
  const { trackExploreEventPageView } = useTrackRudderStackEvent();

  const { isRSVPEvent, minTicketPrice } = event;
  const facts = { isRSVPEvent, minTicketPrice, hasSong: !!event.song, selectedTab, isExploreVideoCard };

  const trackView = useEffectEvent(() => {
    const { exploreVideoInformation, ...withoutVideo } = event;
    const told = isExploreVideoCard ? withoutVideo : { ...event, index: listIndex };
    void trackCardViewedMixpanelEvent({ ...facts, followingAmount: event.followedAccountsAttending?.length ?? 0 });
    void trackExploreEventPageView(event.id, {
      params: { currentTab: selectedTab, isExploreVideoCard, videoLoadTime, listIndex, ...told },
    });
  });
  useEffect(() => {
    if (inViewport) trackView();
  }, [inViewport]);

  function open(pressLocation: string, openWith?: 'guestlist') {
    navigateToEvent({
      url: event.url,
      flyerAspectRatio,
      openWith,
      trackingLink: DEFAULT_VEXO_TRACKING_LINK,
      preRenderedEventDetails: previewOf(event),
    });
    void trackEventPageNavigate({ ...facts, pressLocation, ctaText: event.ctaText, videoLoadTime });
    onNavigateToEventCallback?.({ isExploreVideoCard, videoLoadTime });
  }

  return {
    onPressExploreCardFlyer: () => open('Flyer'),
    onPressExploreCardFollowing: () => open('Followed Contacts', 'guestlist'),
    onPressEventName: () => open('Event Name'),
    onPressEventCTA: () => open('CTA'),
    onPressEventVideo: () => open('Video'),
    showReportEventModal() {
      skipClick(); // the lifted finger would land on the menu's backdrop
      setActiveEvent(event.id);
      haptic('medium');
    },
  };
}
