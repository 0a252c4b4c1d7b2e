import { CircleX, TicketCheck } from 'lucide-react-native';
import { forceNonBreakingSpace, pluralize } from '@/domain/text';
import type { TicketTransfer } from '@/features/order-data/ticketTransfers';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { TicketTransferHeader } from '../frame/TicketTransferHeader';
import type { StepProps } from './step';
import { type Action, TicketTransferFooterButtons } from './TicketTransferFooterButtons';

interface Props extends Pick<StepProps, 'ticketTransfer' | 'colors'> {
  status: 'accepted' | 'declined' | 'invalid';
  actionButtonProps: Action;
}

/** Says how the transfer ended. */
export function TicketTransferConfirmation({ ticketTransfer, colors, status, actionButtonProps }: Props) {
  const Glyph = status === 'accepted' ? TicketCheck : CircleX;
  return (
    <>
      <TicketTransferHeader title={titles[status](ticketTransfer)} color={colors.textColor} />
      <Glyph size={IconSizing.XL} color={colors.textColor} />
      <TicketTransferFooterButtons colors={colors} primaryButtonProps={actionButtonProps} />
    </>
  );
}

const titles = {
  // A line breaks only between the two phrases.
  accepted: ({ items }: TicketTransfer) =>
    [`${pluralize('Ticket', items.length)} accepted!`, "You're ready to go"].map(forceNonBreakingSpace).join('  '),
  declined: ({ items, senderAccountData }: TicketTransfer) =>
    `No worries, we've sent the ${pluralize('ticket', items.length)} back to ${senderAccountData.accountFirstName}`,
  // A sender who has deleted their account has no name, and can't be reached.
  invalid: ({ status, senderAccountData: { accountFirstName: name } }: TicketTransfer) =>
    [`This transfer has been ${status}.`, name && `Reach out to ${name} if you think this is an error.`]
      .filter(Boolean)
      .join('\n\n'),
};
