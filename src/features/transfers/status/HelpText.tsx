import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import type { OutgoingTransfer } from '@/features/order-data/AccountOrder';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = { transfer: OutgoingTransfer; isEventOver: boolean };

export const HelpText = ({ transfer: { status, items, recipientAccountData }, isEventOver }: Props) => (
  <View style={{ gap: Spacing.XS, paddingHorizontal: Spacing.XS }}>
    <Paragraph variants={['small', 'semibold']}>What does this mean?</Paragraph>
    <Paragraph variants={['small', 'grey']}>
      {getHelpText(
        isEventOver && status === 'cancelled' ? 'over' : status,
        recipientAccountData.accountIdentifier,
        items.length,
      )}
    </Paragraph>
  </View>
);

function getHelpText(status: OutgoingTransfer['status'] | 'over', recipient: string, count: number) {
  const tickets = pluralize('ticket', count);
  const these = pluralize('this ticket', count, 'these tickets');
  return {
    pending: `${recipient} has not yet accepted your ${tickets}. You can still cancel this transfer.`,
    accepted: `Your ${tickets} were accepted by ${recipient}`,
    cancelled: 'You canceled this transfer.',
    over: `${recipient} did not accept ${these} before the event ended.`,
    declined: `${recipient} declined this transfer. You can still transfer ${these} to someone else.`,
  }[status];
}
