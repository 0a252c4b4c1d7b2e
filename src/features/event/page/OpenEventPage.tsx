import { useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, FadeInDown } from 'react-native-reanimated';
import { shouldShowGuestList } from '@/domain/events/guestList';
import { zobjectId } from '@/domain/ids';
import { DEFAULT_EVENT_FLYER_URL } from '@/domain/media/defaultPictures';
import { SyncContactsCTA } from '@/features/contacts/SyncContactsCTA';
import type { OpenEvent } from '@/features/event-data/useGetEventByUrl';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { EventPageGuestlistModal } from '@/features/guest-list/EventPageGuestlistModal';
import { useSharecutExperiment } from '@/features/referrals/useSharecutExperiment';
import { useSession } from '@/services/session/SessionContext';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { loadedWhenShown } from '@/ui/foundation/loading/loadedWhenShown';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EventPageWrapper } from '../frame/EventPageWrapper';
import { EventPageHeader } from '../header/EventPageHeader';
import { EventPageInfoContainer } from '../header/EventPageInfoContainer';
import { useTicketSale } from './useTicketSale';
import { useWaitlistOffer } from './useWaitlistOffer';

interface Props {
  event: OpenEvent;
  /** Only what the link tells of the event is known yet. */
  isInitialLoading: boolean;
  isFetching: boolean;
}

const EventPageSections = loadedWhenShown(
  async () => (await import('../sections/EventPageSections')).EventPageSections,
  300,
);

const sectionsEnter = FadeInDown.duration(250).easing(Easing.bezier(0, 0, 0.58, 1));

export function OpenEventPage({ event, isInitialLoading, isFetching }: Props) {
  const { eventData, eventType, attendeeData } = event;
  const { eventId } = eventData;
  const params = usePublicEventPageSearchParams();
  const { isAccountSession } = useSession();
  const { setEventId } = useSharecutExperiment();
  const tickets = useTicketSale(eventId);
  const offer = useWaitlistOffer({ waitlistEntryId: params.waitlistEntryId, eventId });

  const [isTicketsModalExpanded, setIsTicketsModalExpanded] = useState(
    isAccountSession && zobjectId.safeParse(params.cartId).success,
  );
  const [canPurchase, setCanPurchase] = useState(false);
  const [isGuestlistOpen, setGuestlistOpen] = useState(params.openWith === 'guestlist');
  const showsGuestlist = shouldShowGuestList(eventType.guestlistEnabled, tickets.sale?.totalTicketsSold);
  const openGuestlist = () => setGuestlistOpen(true);
  // The flyer and the title come first; what lies below the screen's edge follows.
  const showsSections = useDeferredValue(!isInitialLoading, false);
  const backgroundColorClassName = ActivityFeedColors.getBackgroundColorClassName(eventType.lightMode);

  useEffect(() => {
    if (eventId) setEventId(eventId);
  }, [eventId, setEventId]);

  return (
    <>
      <EventPageWrapper
        event={event}
        tickets={tickets}
        offer={offer}
        ticketsModal={{
          isExpanded: isTicketsModalExpanded,
          setIsExpanded: setIsTicketsModalExpanded,
          onUpdateCanViewerPurchaseTickets: setCanPurchase,
          isFetchingEventData: isFetching || offer.isLoading,
        }}
      >
        <EventPageHeader
          image={eventData.flyer || DEFAULT_EVENT_FLYER_URL}
          flyerBlurHash={eventData.flyerBlurHash}
          flyerAspectRatio={params.flyerAspectRatio}
          followedAccountsAttending={attendeeData?.followedAccountsAttending}
          onPressFollowedAccountsAttending={showsGuestlist ? openGuestlist : undefined}
          waitlistOfferCountdownDisplayString={offer.waitlistEntry?.countdownDisplayTime}
        />
        <View style={styles.content}>
          <EventPageInfoContainer {...{ event, backgroundColorClassName }} />
          {showsSections && (
            <Animated.View entering={params.preRenderedEventDetails && sectionsEnter} style={styles.sections}>
              <EventPageSections
                event={event}
                ticketsSold={tickets.sale?.totalTicketsSold}
                showsGuestlist={showsGuestlist}
                openGuestlist={openGuestlist}
                buyTickets={() => setIsTicketsModalExpanded(true)}
                isLoadingTickets={tickets.isLoading}
                isLoadingPurchase={!canPurchase && (tickets.isLoading || isFetching)}
                backgroundColorClassName={backgroundColorClassName}
              />
            </Animated.View>
          )}
        </View>
      </EventPageWrapper>
      {showsGuestlist && (
        <EventPageGuestlistModal
          isOpen={isGuestlistOpen}
          onClose={() => setGuestlistOpen(false)}
          isOnEventPage={params.isOnEventPage}
          viewerId={attendeeData?.accountId}
        />
      )}
      {/* The offer to find friends waits for the end of a purchase, and until the guest list is closed. */}
      {attendeeData?.isAttendee && !isTicketsModalExpanded && !(showsGuestlist && isGuestlistOpen) && (
        <SyncContactsCTA location="event_page" />
      )}
    </>
  );
}

const GAP = 50;

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.L, gap: GAP },
  sections: { gap: GAP },
});
