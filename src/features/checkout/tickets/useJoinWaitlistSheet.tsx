import { useEffect, useEffectEvent, useState } from 'react';
import type { TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { offerExpiryOf, type WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { JoinWaitlistBottomSheetContent } from '@/features/waitlist/JoinWaitlistBottomSheetContent';
import { useWaitlistBottomSheet, WaitlistUserFeatureFlag } from '@/features/waitlist/useWaitlistBottomSheet';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';

/** The sheet in which people join the waitlist of one ticket type, above the ticket list. */
export function useJoinWaitlistSheet(refetchTickets: () => void) {
  const { eventId, groupId = '' } = useEventPageContext();
  const { navigateToOrders } = useNavigateToOrders();
  const navigateToEvent = useNavigateToEvent();
  const [ticket, setTicket] = useState<TicketOnSale>();
  const { BottomSheet, openBottomSheet, dismissBottomSheet } = useWaitlistBottomSheet({
    onClose: () => setTicket(undefined),
  });

  const openOffer = ({ uniqueId, contextInfo }: WaitlistEntry) =>
    navigateToEvent({ url: contextInfo.eventUrl, waitlistEntryId: uniqueId });

  // Who joins may be offered tickets at once, and these are held for minutes only.
  const joined = ticket?.waitlistEntry;
  const leaveForOffer = useEffectEvent(() => {
    if (!joined || !offerExpiryOf(joined)) return;
    dismissBottomSheet();
    openOffer(joined);
  });
  useEffect(() => {
    if (joined) leaveForOffer();
  }, [joined]);

  return {
    openWaitlistOf(chosen: TicketOnSale) {
      const { waitlistEntry } = chosen;
      if (waitlistEntry && offerExpiryOf(waitlistEntry)) return openOffer(waitlistEntry);
      setTicket(chosen);
      openBottomSheet();
    },
    waitlistSheet: (
      <WaitlistUserFeatureFlag>
        <BottomSheet>
          <JoinWaitlistBottomSheetContent
            ticket={ticket}
            eventId={eventId}
            groupId={groupId}
            waitlistEntry={ticket?.waitlistEntry}
            ticketsPurchasedByUser={ticket?.ticketsPurchasedByUser}
            onWaitlistJoined={(waitlistEntry) => {
              // A late answer must not speak for the ticket whose sheet is open by then.
              setTicket((shown) =>
                shown?.id === waitlistEntry.ticketTypeUniqueId ? { ...shown, waitlistEntry } : shown,
              );
              refetchTickets();
            }}
            onAlreadyJoinedWaitlistMainButtonPressed={() => navigateToOrders()}
            dismissBottomSheet={dismissBottomSheet}
          />
        </BottomSheet>
      </WaitlistUserFeatureFlag>
    ),
  };
}
