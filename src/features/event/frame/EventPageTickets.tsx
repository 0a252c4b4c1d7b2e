import type { ComponentProps } from 'react';
import { getEventPageDateDisplay } from '@/domain/dates/eventDateLine';
import { EventPageTicketsModal } from '@/features/checkout/EventPageTicketsModal';
import { createEventTosUrl } from '@/features/checkout/TermsLinks';
import type { OpenEvent } from '@/features/event-data/useGetEventByUrl';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageFooterButtonsWrapper } from '@/features/event-look/EventPageFooterButtonsWrapper';
import { useNow } from '@/platform/device/useNow';
import type { useTicketSale } from '../page/useTicketSale';
import type { useWaitlistOffer } from '../page/useWaitlistOffer';

export interface TicketsProps {
  event: OpenEvent;
  tickets: ReturnType<typeof useTicketSale>;
  offer: ReturnType<typeof useWaitlistOffer>;
  /** What the page and its tickets' sheet tell each other. */
  ticketsModal: Pick<
    ComponentProps<typeof EventPageTicketsModal>,
    'isExpanded' | 'setIsExpanded' | 'onUpdateCanViewerPurchaseTickets' | 'isFetchingEventData'
  >;
}

/** Hands the tickets' sheet its part of the event's record. */
export function EventPageTickets({ event, tickets, offer, ticketsModal }: TicketsProps) {
  const now = useNow();
  const { eventData, eventType, groupData, sharecutData } = event;
  const { name, venueName, startUtc, endUtc, timezone, displayEndTime } = eventData;
  // An offer can be taken up without the ticket list, which may fail.
  if (tickets.hasFailed && !offer.waitlistEntry) return <TicketsUnavailable onRetry={tickets.refetch} />;
  if (offer.hasFailed) return <TicketsUnavailable what="your offer" onRetry={offer.refetch} />;
  return (
    <EventPageTicketsModal
      {...ticketsModal}
      waitlistEntry={offer.waitlistEntry}
      eventTickets={tickets.sale}
      refetchTickets={() => {
        void tickets.refetch();
        if (offer.waitlistEntry) void offer.refetch(); // what was refused may have been the offer
      }}
      isFetchingTickets={tickets.isFetching}
      passwordControl={tickets.passwordControl}
      passwordResult={tickets.passwordResult}
      onPasswordSubmit={tickets.onPasswordSubmit}
      eventName={name}
      eventType={eventType}
      eventTosUrl={eventData.termsOfService ? createEventTosUrl(eventData.url) : undefined}
      currencySymbol={groupData.currencySymbol}
      checkoutInfoProps={{
        groupId: groupData.groupId,
        eventName: name,
        orgName: groupData.groupName,
        isVerified: groupData.isVerified,
        venueName,
        groupImage: groupData.groupImage,
        formattedDate: getEventPageDateDisplay(startUtc, endUtc, timezone, now, displayEndTime),
      }}
      mixpanelEventParams={{
        guestlistEnabled: eventType.guestlistEnabled,
        numGuests: tickets.sale?.totalTicketsSold ?? 0,
        hasSong: !!eventData.song,
        isRSVPEvent: eventType.isRSVPEvent,
        hasYoutubeVideo: !!eventData.youtubeVideoId,
        sharecutsEnabled: sharecutData.publicSharecutOffer !== undefined,
      }}
    />
  );
}

/** Stands in for the page's main button: without an answer of the server it would have nothing to say. */
function TicketsUnavailable({ what = 'the tickets', onRetry }: { what?: string; onRetry: () => void }) {
  const { palette } = useEventPageContext();
  return (
    <EventPageFooterButtonsWrapper palette={palette}>
      <EventPageButton usePrimaryColor onPress={onRetry}>
        Couldn't load {what}. Try again
      </EventPageButton>
    </EventPageFooterButtonsWrapper>
  );
}
