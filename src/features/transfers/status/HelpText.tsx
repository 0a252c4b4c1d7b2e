import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import type { OutgoingTransfer } from '@/features/order-data/AccountOrder';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const HelpText = ({ transfer }: { transfer: OutgoingTransfer }) => (
  <View style={{ gap: Spacing.XS, paddingHorizontal: Spacing.XS }}>
    <Paragraph variants={['small', 'semibold']}>What does this mean?</Paragraph>
    <Paragraph variants={['small', 'grey']}>{getHelpText(transfer)}</Paragraph>
  </View>
);

function getHelpText({ status, hasLapsed, items, recipientAccountData }: OutgoingTransfer) {
  const recipient = recipientAccountData.accountIdentifier;
  const tickets = pluralize('ticket', items.length);
  const these = pluralize('this ticket', items.length, 'these tickets');
  return {
    pending: `${recipient} has not yet accepted your ${tickets}. You can still cancel this transfer.`,
    accepted: `Your ${tickets} were accepted by ${recipient}`,
    cancelled: 'You canceled this transfer.',
    over: `${recipient} did not accept ${these} before the event ended.`,
    declined: `${recipient} declined this transfer. You can still transfer ${these} to someone else.`,
  }[hasLapsed ? 'over' : status];
}
