import { CircleX, TicketCheck } from 'lucide-react-native';
import { forceNonBreakingSpace, pluralize } from '@/domain';
import type { TicketTransfer } from '@/features/order-data/TicketTransfer';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { StepFrame } from './StepFrame';
import type { StepProps } from './step';

interface Props extends Pick<StepProps, 'ticketTransfer' | 'colors'> {
  status: 'accepted' | 'declined' | 'invalid';
  action: { text: string; onPress: () => void };
}

/** How it ended. */
export function TicketTransferConfirmation({ ticketTransfer, colors, status, action }: Props) {
  const Glyph = status === 'accepted' ? TicketCheck : CircleX;
  return (
    <StepFrame colors={colors} isCentered title={titles[status](ticketTransfer)} action={action}>
      <Glyph size={IconSizing.XL} color={colors.textColor} />
    </StepFrame>
  );
}

const titles = {
  // A line breaks only between the two phrases.
  accepted: ({ items }: TicketTransfer) =>
    [`${pluralize('Ticket', items.length)} accepted!`, "You're ready to go"].map(forceNonBreakingSpace).join('  '),
  declined: ({ items, senderAccountData }: TicketTransfer) =>
    `No worries, we've sent the ${pluralize('ticket', items.length)} back to ${senderAccountData.accountFirstName}`,
  invalid: ({ status, senderAccountData }: TicketTransfer) =>
    `This transfer has been ${status}.\n\nReach out to ${senderAccountData.accountFirstName} if you think this is an error.`,
};
