import { Hourglass } from 'lucide-react-native';
import { useOfferCountdown } from '@/features/waitlist/useOfferCountdown';
import { WAITLIST_ENTRY_STATUS_OFFERED, type WaitlistEntry } from '@/features/waitlist/waitlistEntry';
import { Badge } from '@/ui/foundation/press/Badge';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OrderCardBackgroundComponent } from '../cards/cardBackgrounds';
import { EventCard } from '../cards/EventCard';
import { EventCardBottomRow, EventCardIconText } from '../cards/EventCardBottomRow';
import { getBelowCardRow } from '../cards/eventCardRows';

/** A place in a queue, or the tickets that it has led to. */
export function WaitlistCard({ waitlistEntry, onPress }: { waitlistEntry: WaitlistEntry; onPress: () => void }) {
  const { status, offer, quantityRequested, contextInfo } = waitlistEntry;
  const expiresAt = status === WAITLIST_ENTRY_STATUS_OFFERED ? offer?.expiresAt : undefined;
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
          <EventCardBottomRow
            leftComponent={<EventCardIconText icon={Hourglass} text="Claim ticket now" />}
            rightComponent={<WaitlistCardOfferCountdown expiresAt={expiresAt} />}
          />
        ) : (
          getBelowCardRow([`${quantityRequested}x ${contextInfo.ticketName}`], Hourglass, 'Waitlisted')
        )
      }
    />
  );
}

function WaitlistCardOfferCountdown({ expiresAt }: { expiresAt: string }) {
  const { displayStringCondensed } = useOfferCountdown(expiresAt);
  return (
    <Badge variant="secondary" className="-my-1">
      {displayStringCondensed}
    </Badge>
  );
}
