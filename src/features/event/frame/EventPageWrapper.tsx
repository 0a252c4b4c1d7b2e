import { useIsFocused } from 'expo-router';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ticketHasNothingLeft, ticketHasWaitlistEnabled } from '@/domain/tickets/ticketSales';
import { MIN_PURCHASE_ROW_HEIGHT } from '@/features/checkout/EventPageTicketsModal';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useGetPermissionsAndRegisterTokens } from '@/features/notifications/notificationTokens';
import { FeatureWalkthrough } from '@/features/walkthrough/FeatureWalkthrough';
import { KeyboardAvoidingView } from '@/platform/input/keyboard';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useTrackUserEventContext } from '@/services/telemetry/useTrackUserEventContext';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useWhenInSight } from '@/shell/page/useWhenInSight';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { bottomMarginForNavigationBar, VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { EventPageActions } from './EventPageActions';
import { EventPageScrollView } from './EventPageScrollView';
import { EventPageTickets, type TicketsProps } from './EventPageTickets';

/** What stays in place while an event's page scrolls: its colours, its buttons and its tickets. */
export function EventPageWrapper({ event, tickets, offer, ticketsModal, children }: PropsWithChildren<TicketsProps>) {
  const { eventId, palette } = useEventPageContext();
  const { isOnEventPage, preRenderedEventDetails } = usePublicEventPageSearchParams();
  const { getPermissionsAndRegisterTokens } = useGetPermissionsAndRegisterTokens();
  const { isAndroid } = usePlatform();

  useViewTime(eventId);
  useTrackScreenshotMixpanelEvent('Event Page');
  useAppHasEnteredFromBackground({ onEntered: () => void getPermissionsAndRegisterTokens() });
  useWhenInSight(() => {
    if (eventId) void tickets.refetch();
  });

  return (
    <View style={[styles.page, { backgroundColor: palette.backgroundPrimary }]}>
      <EventPageActions eventUrl={event.eventData.url} isAttendee={!!event.attendeeData?.isAttendee} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <VEXOSafeArea edges={isAndroid ? ['left', 'right', 'bottom'] : ['left', 'right']} style={styles.body}>
          <EventPageScrollView
            contentHeight={MIN_PURCHASE_ROW_HEIGHT + (offer.waitlistEntry ? 60 : 20)}
            fadesIn={!preRenderedEventDetails}
          >
            {children}
          </EventPageScrollView>
          {isOnEventPage && <EventPageTickets {...{ event, tickets, offer, ticketsModal }} />}
        </VEXOSafeArea>
      </KeyboardAvoidingView>
      <WaitlistWalkthrough
        sale={tickets.sale}
        lightMode={event.eventType.lightMode}
        isPageInSight={useIsFocused() && !ticketsModal.isExpanded}
      />
    </View>
  );
}

/** Reports, when the page closes, for how long it was last looked at. */
function useViewTime(eventId: string) {
  const timeViewedAt = useRef(0);
  const { trackUserEventContext } = useTrackUserEventContext();

  useAppHasEnteredFromBackground({
    onEntered: () => {
      timeViewedAt.current = Date.now();
    },
  });

  const report = useEffectEvent(() => {
    if (!eventId) return;
    trackUserEventContext({ eventId, timeViewedAt: timeViewedAt.current, eventType: 'viewed_event_page' });
  });
  useEffect(() => () => report(), []);
}

interface WalkthroughProps {
  sale?: SaleList;
  lightMode: boolean;
  /** Neither the tickets' sheet nor another screen covers the page, such as the receipt of who bought the last ones. */
  isPageInSight: boolean;
}

/** Explains waitlists to people who meet their first one. */
function WaitlistWalkthrough({ sale, lightMode, isPageInSight }: WalkthroughProps) {
  // After a purchase the page is in sight for a moment, between the sheet and the receipt.
  const wasInSight = useDebouncedValue(isPageInSight);
  const tickets = sale?.ticketGroups.flatMap((group) => group.tickets) ?? [];
  const hasWaitlist = tickets.some((ticket) => ticketHasNothingLeft(ticket) && ticketHasWaitlistEnabled(ticket));
  return (
    <FeatureWalkthrough
      dynamicConfigKey="waitlist_attendee_feature_walkthrough"
      dismissalKey="waitlist_attendee_feature_walkthrough"
      isEligibleToShow={() => hasWaitlist && isPageInSight && wasInSight}
      lightMode={lightMode}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flex: 1, paddingBottom: bottomMarginForNavigationBar },
});
