import { offerExpiryOf, type WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { textOn } from '@/features/order-look/calculateColorsForOrderCard';
import {
  OldVexoOrderLikeCardEventNameAndStartTime,
  OldVexoOrderLikeCardGroupName,
  OldVexoOrderLikeCardOfferCountdown,
  OldVexoOrderLikeCardTotalTickets,
  OldVexoOrderLikeCardWaitlisted,
} from '@/features/order-look/cornerTexts';
import { OldVexoOrderLikeCard } from '@/features/order-look/OldVexoOrderLikeCard';
import { VexoOrderLikeCardBackground } from '@/features/order-look/VexoOrderLikeCardBackground';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { getFormat, toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props {
  waitlistEntry: WaitlistEntry;
  /** The card's colour for an event whose flyer has no strong one. */
  accentColor?: string;
  /** Says when tickets are on offer, and for how long. */
  allowShowOfferState?: boolean;
  /** The window's width when absent. */
  height?: number;
  cutoutColor?: string;
  onPress?: () => void;
}

/** A place in a queue, on the flyer of its event. */
export function OldWaitlistCard({ waitlistEntry, accentColor, allowShowOfferState, height, ...card }: Props) {
  const { width } = useDimensions();
  const { quantityRequested, contextInfo } = waitlistEntry;
  const tint = [contextInfo.flyerVibrantColor, accentColor].find((color) => color && getFormat(color));
  const color = tint ?? Colors.palettes.brand[900];
  const { textColor } = textOn(color);
  const expiresAt = allowShowOfferState ? offerExpiryOf(waitlistEntry) : undefined;

  return (
    <OldVexoOrderLikeCard
      height={height || width}
      onPress={card.onPress}
      backgroundComponent={
        <VexoOrderLikeCardBackground
          imageUrl={contextInfo.flyer}
          imageBlurHash={contextInfo.flyerBlurHash}
          vibrantOrAccentColor={color}
          cutoutColor={card.cutoutColor}
        />
      }
      topLeftComponent={<OldVexoOrderLikeCardGroupName groupName={contextInfo.groupName} textColor={textColor} />}
      topRightComponent={
        <OldVexoOrderLikeCardEventNameAndStartTime
          eventName={contextInfo.eventName}
          eventStartDate={contextInfo.displayDate}
          textColor={textColor}
        />
      }
      bottomLeftComponent={
        expiresAt ? (
          <OldVexoOrderLikeCardOfferCountdown
            key={waitlistEntry.uniqueId + expiresAt}
            expiresAt={expiresAt}
            textColor={textColor}
            countdownBackgroundColor={textColor}
            countdownTextColor={textColor === Colors.white ? Colors.black : Colors.white}
          />
        ) : (
          <OldVexoOrderLikeCardWaitlisted textColor={textColor} />
        )
      }
      bottomRightComponent={
        <OldVexoOrderLikeCardTotalTickets
          totalTickets={quantityRequested}
          ticketName={contextInfo.ticketName}
          textColor={textColor}
        />
      }
      footerStyle={expiresAt && { alignItems: 'center', backgroundColor: toRGBA(color, 0.95) }}
    />
  );
}
