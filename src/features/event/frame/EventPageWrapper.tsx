import type { PropsWithChildren } from 'react';
import { getEventPageDateDisplay, isTrackingLinkValueFromVexoMarketplace } from '@/domain';
import { EventPageTicketsModal, MIN_PURCHASE_ROW_HEIGHT } from '@/features/checkout/EventPageTicketsModal';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useGetPermissionsAndRegisterTokens } from '@/features/notifications/useGetPermissionsAndRegisterTokens';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { usePublicEventPageSearchParams } from '@/shell/navigation/usePublicEventPageSearchParams';
import { buildEventUrl } from '@/shell/text/links';
import { BackButton } from '@/ui/controls/header/BackButton';
import { VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { bottomMarginForNavigationBar, VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import type { useWaitlistOffer } from '../offer/useWaitlistOffer';
import type { OpenEvent } from '../record/EventPageData';
import type { useTicketSale } from '../record/useTicketSale';
import { EventPageScrollView } from './EventPageScrollView';
import { GlassDisc } from './GlassDisc';
import { useViewTime } from './useViewTime';
import { ViewTicketsButton } from './ViewTicketsButton';
import { WaitlistWalkthrough } from './WaitlistWalkthrough';

interface Props {
  event: OpenEvent;
  isFetchingEventData: boolean;
  tickets: ReturnType<typeof useTicketSale>;
  waitlistEntry: ReturnType<typeof useWaitlistOffer>;
  isTicketsModalExpanded: boolean;
  setIsTicketsModalExpanded: (isExpanded: boolean) => void;
  onUpdateCanViewerPurchaseTickets: (canPurchase: boolean) => void;
}

/** What stays in place while an event's page scrolls: its buttons, its colours and its tickets. */
export function EventPageWrapper({
  event,
  isFetchingEventData,
  tickets,
  waitlistEntry,
  isTicketsModalExpanded,
  setIsTicketsModalExpanded,
  onUpdateCanViewerPurchaseTickets,
  children,
}: PropsWithChildren<Props>) {
  const { eventId, palette } = useEventPageContext();
  const {
    a: affiliateLink,
    t: trackingLink,
    isOnEventPage,
    preRenderedEventDetails,
  } = usePublicEventPageSearchParams();
  const { getPermissionsAndRegisterTokens } = useGetPermissionsAndRegisterTokens();
  const { isAndroid } = usePlatform();
  const { eventData, eventType, groupData, attendeeData, sharecutData } = event;

  useViewTime(eventId);
  useTrackScreenshotMixpanelEvent('Event Page');
  useAppHasEnteredFromBackground({
    onEntered: () => {
      if (eventId) void tickets.refetch();
      void getPermissionsAndRegisterTokens();
    },
  });

  const shareLink = buildEventUrl({
    eventUrl: eventData.url,
    affiliateLink,
    trackingLink: isTrackingLinkValueFromVexoMarketplace(trackingLink) ? undefined : trackingLink,
  });

  return (
    <>
      <VexoPageHeader float>
        <GlassDisc>
          <BackButton iconColor={palette.textPrimary} />
        </GlassDisc>
        {attendeeData?.isAttendee && <ViewTicketsButton />}
        <GlassDisc>
          <ShareButton
            url={shareLink.href}
            shareMixpanelParams={{ eventName: 'Mobile-  Share-  Event Page' }}
            size={IconSizing.M}
            iconColor={palette.textPrimary}
          />
        </GlassDisc>
      </VexoPageHeader>
      <VEXOSafeArea
        edges={isAndroid ? ['left', 'right', 'bottom'] : ['left', 'right']}
        style={{
          flex: 1,
          backgroundColor: palette.backgroundPrimary,
          paddingBottom: bottomMarginForNavigationBar,
        }}
      >
        <EventPageScrollView
          contentHeight={MIN_PURCHASE_ROW_HEIGHT + (waitlistEntry ? 60 : 20)}
          fadesIn={!preRenderedEventDetails}
        >
          {children}
        </EventPageScrollView>
        {isOnEventPage && (
          <EventPageTicketsModal
            eventTickets={tickets.sale}
            eventName={eventData.name}
            eventType={eventType}
            eventHasTos={!!eventData.termsOfService}
            currencySymbol={groupData.currencySymbol}
            checkoutInfoProps={{
              groupId: groupData.groupId,
              eventName: eventData.name,
              orgName: groupData.groupName,
              isVerified: groupData.isVerified,
              venueName: eventData.venueName,
              groupImage: groupData.groupImage,
              formattedDate: getEventPageDateDisplay(
                eventData.startUtc,
                eventData.endUtc,
                eventData.timezone,
                eventData.displayEndTime,
              ),
            }}
            isExpanded={isTicketsModalExpanded}
            setIsExpanded={setIsTicketsModalExpanded}
            onUpdateCanViewerPurchaseTickets={onUpdateCanViewerPurchaseTickets}
            passwordControl={tickets.passwordControl}
            passwordResult={tickets.passwordResult}
            onPasswordSubmit={tickets.onPasswordSubmit}
            refetchTickets={tickets.refetch}
            isFetchingTickets={tickets.isFetching}
            isFetchingEventData={isFetchingEventData}
            mixpanelEventParams={{
              guestlistEnabled: eventType.guestlistEnabled,
              numGuests: tickets.sale?.totalTicketsSold ?? 0,
              hasSong: !!eventData.song,
              isRSVPEvent: eventType.isRSVPEvent,
              hasYoutubeVideo: !!eventData.youtubeVideoId,
              sharecutsEnabled: sharecutData.publicSharecutOffer !== undefined,
            }}
            waitlistEntry={waitlistEntry}
          />
        )}
      </VEXOSafeArea>
      <WaitlistWalkthrough sale={tickets.sale} lightMode={eventType.lightMode} />
    </>
  );
}
