import { useMutation } from '@tanstack/react-query';
import { pluralize } from '@/domain';
import { useInvalidateAccountOrders } from '@/features/order-data/useInvalidateAccountOrders';
import { useInvalidateIncomingTransferOrders } from '@/features/order-data/useInvalidateIncomingTransferOrders';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { StepFrame } from './StepFrame';
import { hasQuestions, type StepProps } from './step';

interface Props extends StepProps {
  decision: 'accepted' | 'declined';
  answers?: RouterInputs['order']['transfer']['updateTransferredOrder']['checkoutResponses'];
  onAccepted?: (createdOrderId?: string) => void;
}

const words = {
  accepted: { verb: 'accept', failure: 'There was an issue securing these tickets' },
  declined: { verb: 'decline', failure: 'There was an issue declining these tickets' },
};

/** Asks once more, then tells the server. */
export function TicketTransferDecision({ ticketTransfer, colors, goTo, track, decision, answers, onAccepted }: Props) {
  const { showFailure } = useToast();
  const { invalidateIncomingTransfers } = useInvalidateIncomingTransferOrders();
  const { invalidateAccountOrders } = useInvalidateAccountOrders();
  const isAccepting = decision === 'accepted';
  const { verb, failure } = words[decision];

  const { mutate, isPending } = useMutation(
    trpc.order.transfer.updateTransferredOrder.mutationOptions({
      onSuccess({ createdOrderId }) {
        haptic('success');
        onAccepted?.(createdOrderId);
        goTo(isAccepting ? 'ticketsAccepted' : 'ticketsDeclined');
        void invalidateIncomingTransfers();
        if (isAccepting) void invalidateAccountOrders();
      },
      onError: (error) => showFailure(error, failure),
    }),
  );

  const quiet = { color: toRGBA(colors.textColor, 0.7) };
  const { items, senderAccountData } = ticketTransfer;
  return (
    <StepFrame
      colors={colors}
      title={
        <>
          <Paragraph style={quiet}>Are you sure you want to </Paragraph>
          {verb}
          <Paragraph style={quiet}>
            {` ${senderAccountData.accountFirstName}'s ${pluralize('ticket', items.length)}?`}
          </Paragraph>
        </>
      }
      action={{
        text: 'Yes',
        loading: isPending,
        onPress() {
          track('Mobile- Final Ticket Action - Ticket Transfer', decision);
          mutate({ transferId: ticketTransfer._id, status: decision, checkoutResponses: answers });
        },
      }}
      secondAction={{
        text: 'No',
        onPress: () => goTo(isAccepting && hasQuestions(ticketTransfer) ? 'customFields' : 'pending'),
      }}
    />
  );
}
