/*
 * Draws one waitlist entry as an event card, in one of two states. What `offerExpiryOf` returns
 * decides between them: with a deadline the card shows a countdown and a call to claim, without
 * one it shows what is being waited for. Both the background and the bottom row follow that single
 * value, so they cannot disagree.
 */
import { Hourglass } from 'lucide-react-native';
import { offerExpiryOf, type WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { EventCard, OrderCardBackgroundComponent } from '@/features/order-look/EventCard';
import { EventCardBottomRow, EventCardIconText, getBelowCardRow } from '@/features/order-look/eventCardRows';
import { useOfferCountdown } from '@/features/order-look/useOfferCountdown';
import { Badge } from '@/ui/foundation/press/Badge';
import { Colors } from '@/ui/foundation/tokens/colors';

/** A place in a queue, or the tickets that it has led to. */
export function WaitlistCard({ waitlistEntry, onPress }: { waitlistEntry: WaitlistEntry; onPress: () => void }) {
  // While waiting, a request for 2 places reads "2x" and then the name of the ticket.
  const { quantityRequested, contextInfo } = waitlistEntry;
  // Any empty value counts as no offer. With a deadline, no `BackgroundComponent` is passed, and
  // the card is left to its own background.
  const expiresAt = offerExpiryOf(waitlistEntry);
  return (
    <EventCard
      eventName={contextInfo.eventName}
      eventTime={contextInfo.displayDate}
      eventVenue=""
      imageUrl={contextInfo.flyer}
      imageBlurHash={contextInfo.flyerBlurHash}
      cutoutColor={Colors.black}
      backgroundColor={contextInfo.flyerVibrantColor}
      BackgroundComponent={expiresAt ? undefined : OrderCardBackgroundComponent}
      onPress={onPress}
      inCardRows={
        expiresAt ? (
          <Offer key={waitlistEntry.uniqueId + expiresAt} expiresAt={expiresAt} />
        ) : (
          getBelowCardRow([`${quantityRequested}x ${contextInfo.ticketName}`], Hourglass, 'Waitlisted')
        )
      }
    />
  );
}

/** Rows are recycled, and a countdown keeps the deadline that it started with: give it a key. */
function Offer({ expiresAt }: { expiresAt: string }) {
  // The key that the card gives is made of the entry's id and the deadline. A recycled row that
  // gets another entry, or a new deadline for the same one, thus mounts a fresh countdown.
  const { displayStringCondensed } = useOfferCountdown(expiresAt);
  return (
    <EventCardBottomRow
      leftComponent={<EventCardIconText icon={Hourglass} text="Claim ticket now" />}
      rightComponent={
        <Badge variant="secondary" className="-my-1">
          {displayStringCondensed}
        </Badge>
      }
    />
  );
}
