import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/domain';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { StepFrame } from './StepFrame';
import { hasQuestions, type StepProps } from './step';

const EVENT = 'Mobile- Ticket Continue Action - Ticket Transfer';

/** The offer itself. */
export function PendingTicketTransferBody({ ticketTransfer, colors, goTo, track }: StepProps) {
  const { items, senderAccountData, eventData } = ticketTransfer;
  const tickets = items.length === 1 ? 'a ticket' : 'tickets';
  return (
    <StepFrame
      colors={colors}
      title={`${senderAccountData.accountFirstName} sent you ${tickets}!`}
      action={{
        text: 'Accept Transfer',
        onPress() {
          track(EVENT, 'accepted');
          goTo(hasQuestions(ticketTransfer) ? 'customFields' : 'confirmAccept');
        },
      }}
      secondAction={{
        text: 'Decline',
        onPress() {
          track(EVENT, 'declined');
          goTo('confirmDecline');
        },
      }}
    >
      <View style={styles.event}>
        <VexoImage source={{ uri: eventData.eventFlyer }} contentFit="cover" style={styles.flyer} />
        <Paragraph variants={['medium', 'semibold', 'center']} style={{ color: colors.textColor }}>
          {eventData.eventName}
        </Paragraph>
        <Paragraph variants={['small', 'center']} style={{ color: colors.textColor }}>
          {items.length} {pluralize('ticket', items.length)}
        </Paragraph>
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  event: { flex: 1, width: '100%', alignItems: 'center', gap: Spacing.S },
  flyer: { flexShrink: 1, height: 360, maxWidth: '100%', aspectRatio: 0.8, borderRadius: BorderRadius.L },
});
