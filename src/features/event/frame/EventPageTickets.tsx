import type { ComponentProps } from 'react';
import { getEventPageDateDisplay } from '@/domain/dates/eventDateLine';
import { EventPageTicketsModal } from '@/features/checkout/EventPageTicketsModal';
import type { OpenEvent } from '@/features/event-data/EventPageData';
import { useNow } from '@/platform/device/useNow';
import type { useWaitlistOffer } from '../offer/useWaitlistOffer';
import type { useTicketSale } from '../record/useTicketSale';
import { TicketsUnavailable } from './TicketsUnavailable';

/** What the page and its tickets' sheet tell each other. */
export type Purchase = Pick<
  ComponentProps<typeof EventPageTicketsModal>,
  'isExpanded' | 'setIsExpanded' | 'onUpdateCanViewerPurchaseTickets' | 'isFetchingEventData'
>;

interface Props {
  event: OpenEvent;
  tickets: ReturnType<typeof useTicketSale>;
  offer: ReturnType<typeof useWaitlistOffer>;
  purchase: Purchase;
}

/** Hands the tickets' sheet its part of the event's record. */
export function EventPageTickets({ event, tickets, offer, purchase }: Props) {
  const now = useNow();
  const { eventData, eventType, groupData, sharecutData } = event;
  const { name, venueName, startUtc, endUtc, timezone, displayEndTime } = eventData;
  // An offer can be taken up without the ticket list, which may fail.
  if (tickets.hasFailed && !offer.waitlistEntry) return <TicketsUnavailable onRetry={tickets.refetch} />;
  if (offer.hasFailed) return <TicketsUnavailable what="your offer" onRetry={offer.refetch} />;
  return (
    <EventPageTicketsModal
      {...purchase}
      waitlistEntry={offer.waitlistEntry}
      eventTickets={tickets.sale}
      refetchTickets={tickets.refetch}
      isFetchingTickets={tickets.isFetching}
      passwordControl={tickets.passwordControl}
      passwordResult={tickets.passwordResult}
      onPasswordSubmit={tickets.onPasswordSubmit}
      eventName={name}
      eventType={eventType}
      eventHasTos={!!eventData.termsOfService}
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
