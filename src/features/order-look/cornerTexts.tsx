import { Ticket } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { useOfferCountdown } from './useOfferCountdown';

// What stands in the corners of an `OldVexoOrderLikeCard`.

type Colored = { textColor: string };

export const OldVexoOrderLikeCardGroupName = ({ groupName, textColor }: Colored & { groupName: string }) => (
  <View style={styles.line}>
    <VexoLogo size={25} color={textColor} style={{ flexShrink: 0 }} />
    <Paragraph variants="semibold" numberOfLines={1} style={{ color: textColor, flexShrink: 1 }}>
      {groupName}
    </Paragraph>
  </View>
);

type EventTexts = Colored & { eventName: string; eventStartDate: string };

export const OldVexoOrderLikeCardEventNameAndStartTime = ({ eventName, eventStartDate, textColor }: EventTexts) => (
  <>
    <Paragraph variants={['semibold', 'right']} numberOfLines={1} style={{ color: textColor }}>
      {eventName}
    </Paragraph>
    <Paragraph variants={['xs', 'right', 'light']} style={{ color: textColor }}>
      {eventStartDate}
    </Paragraph>
  </>
);

export const OldVexoOrderLikeCardLeftText = ({ text, textColor }: Colored & { text: string }) => (
  <Paragraph variants="semibold" numberOfLines={1} style={{ color: textColor }}>
    {text}
  </Paragraph>
);

export const OldVexoOrderLikeCardWaitlisted = ({ textColor }: Colored) => (
  <OldVexoOrderLikeCardLeftText text="Waitlisted" textColor={textColor} />
);

export const OldVexoOrderLikeCardLeftIconAndText = ({ icon, ...text }: Colored & { icon: ReactNode; text: string }) => (
  <View style={styles.line}>
    {icon}
    <OldVexoOrderLikeCardLeftText {...text} />
  </View>
);

type OrderTexts = Colored & { orderNumber: number | string };

export const OldVexoOrderLikeCardOrderNumber = ({ orderNumber, textColor }: OrderTexts) => (
  <Paragraph variants={['semibold', 'spaced']} numberOfLines={1} style={{ color: textColor }}>
    {orderNumber}
  </Paragraph>
);

type TicketTexts = Colored & { totalTickets: number; ticketName?: string };

export const OldVexoOrderLikeCardTotalTickets = ({ totalTickets, ticketName, textColor }: TicketTexts) => (
  <View style={styles.line}>
    <Paragraph variants={['semibold', 'right']} style={{ color: textColor, flexShrink: 1 }}>
      {ticketName ? `${totalTickets}x ${ticketName}` : `${totalTickets}x`}
    </Paragraph>
    {!ticketName && <Ticket size={17} color={textColor} />}
  </View>
);

type OfferProps = Colored & { countdownBackgroundColor: string; countdownTextColor: string; expiresAt: string };

export function OldVexoOrderLikeCardOfferCountdown({
  textColor,
  countdownBackgroundColor,
  countdownTextColor,
  expiresAt,
}: OfferProps) {
  const { isComplete, displayString } = useOfferCountdown(expiresAt);
  return (
    <View style={styles.line}>
      <OldVexoOrderLikeCardLeftText text={isComplete ? 'Expired Offer' : 'Claim Ticket'} textColor={textColor} />
      <View role="timer" style={[styles.badge, { backgroundColor: countdownBackgroundColor }]}>
        <OldVexoOrderLikeCardLeftText text={displayString} textColor={countdownTextColor} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  badge: { borderRadius: BorderRadius.MAX, paddingHorizontal: Spacing.M, paddingVertical: Spacing.XS },
});
