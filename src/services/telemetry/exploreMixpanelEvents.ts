/*
 * Builds the two Mixpanel events of the explore page, a card being seen and its button being
 * pressed. Both pass the card through `describeCard`, which adds the price fields, and then append
 * what only their own event knows. Sending is left to `trackEvent` of `useMixpanel`.
 */
import { type EventPrice, getEventPageMixpanelEventParams } from './getEventPageMixpanelEventParams';
import { useMixpanel } from './useMixpanel';

type Card = EventPrice & { hasSong: boolean; selectedTab: string; isExploreVideoCard?: boolean };
type CardView = Card & { followingAmount?: number };
type CardPress = Card & { pressLocation: string; ctaText?: string; videoLoadTime?: number };

/** `isPlaying` tells whether the app's player plays a song. */
export function useTrackCardViewedMixpanelEvent({ isPlaying }: { isPlaying: boolean }) {
  const { trackEvent } = useMixpanel();
  return {
    // The default `false` stands before the card's own fields, so a card that says it is a video
    // card wins.
    trackCardViewedMixpanelEvent: ({ followingAmount, ...card }: CardView) =>
      trackEvent({
        eventName: 'Mobile-  Event View-  Explore Page',
        mixpanelEventParams: { ...describeCard({ isExploreVideoCard: false, ...card }, isPlaying), followingAmount },
      }),
  };
}

export function useTrackEventPageNavigateMixpanelEvent({ isPlaying }: { isPlaying: boolean }) {
  const { trackEvent } = useMixpanel();
  return {
    // No default is set here: `isExploreVideoCard` stays undefined when the card doesn't give it.
    trackEventPageNavigate: ({ pressLocation, ctaText, videoLoadTime, ...card }: CardPress) =>
      trackEvent({
        eventName: 'Mobile-  Purchase/Rsvp Button-  Explore Event Page',
        mixpanelEventParams: { ...describeCard(card, isPlaying), pressLocation, buttonText: ctaText, videoLoadTime },
      }),
  };
}

/**
 * For a card without a song `songWasPlaying` is undefined, not false, even while the player plays
 * something else. What remains in `price` goes to the price function.
 */
const describeCard = ({ hasSong, selectedTab, isExploreVideoCard, ...price }: Card, isPlaying: boolean) => ({
  hasSong,
  songWasPlaying: hasSong ? isPlaying : undefined,
  selectedTab,
  isExploreVideoCard,
  ...getEventPageMixpanelEventParams(price),
});
