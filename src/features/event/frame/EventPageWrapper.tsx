import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { MIN_PURCHASE_ROW_HEIGHT } from '@/features/checkout/EventPageTicketsModal';
import type { OpenEvent } from '@/features/event-data/EventPageData';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useGetPermissionsAndRegisterTokens } from '@/features/notifications/useGetPermissionsAndRegisterTokens';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { bottomMarginForNavigationBar, VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import type { useWaitlistOffer } from '../offer/useWaitlistOffer';
import type { useTicketSale } from '../record/useTicketSale';
import { EventPageActions } from './EventPageActions';
import { EventPageScrollView } from './EventPageScrollView';
import { EventPageTickets, type Purchase } from './EventPageTickets';
import { useViewTime } from './useViewTime';
import { WaitlistWalkthrough } from './WaitlistWalkthrough';

interface Props {
  event: OpenEvent;
  tickets: ReturnType<typeof useTicketSale>;
  offer: ReturnType<typeof useWaitlistOffer>;
  purchase: Purchase;
}

/** What stays in place while an event's page scrolls: its colours, its buttons and its tickets. */
export function EventPageWrapper({ event, tickets, offer, purchase, children }: PropsWithChildren<Props>) {
  const { eventId, palette } = useEventPageContext();
  const { isOnEventPage, preRenderedEventDetails } = usePublicEventPageSearchParams();
  const { getPermissionsAndRegisterTokens } = useGetPermissionsAndRegisterTokens();
  const { isAndroid } = usePlatform();

  useViewTime(eventId);
  useTrackScreenshotMixpanelEvent('Event Page');
  useAppHasEnteredFromBackground({
    onEntered: () => {
      if (eventId) void tickets.refetch();
      void getPermissionsAndRegisterTokens();
    },
  });

  return (
    <View style={[styles.page, { backgroundColor: palette.backgroundPrimary }]}>
      <EventPageActions eventUrl={event.eventData.url} isAttendee={!!event.attendeeData?.isAttendee} />
      <VEXOSafeArea edges={isAndroid ? ['left', 'right', 'bottom'] : ['left', 'right']} style={styles.body}>
        <EventPageScrollView
          contentHeight={MIN_PURCHASE_ROW_HEIGHT + (offer.waitlistEntry ? 60 : 20)}
          fadesIn={!preRenderedEventDetails}
        >
          {children}
        </EventPageScrollView>
        {isOnEventPage && <EventPageTickets {...{ event, tickets, offer, purchase }} />}
      </VEXOSafeArea>
      <WaitlistWalkthrough sale={tickets.sale} lightMode={event.eventType.lightMode} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flex: 1, paddingBottom: bottomMarginForNavigationBar },
});
