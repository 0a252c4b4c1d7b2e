import { ScrollView } from 'react-native-gesture-handler'; // Android's own doesn't scroll inside a sheet
import { pluralize } from '@/domain/text';
import { useUpdateTransferredOrder } from '@/features/order-data/ticketTransfers';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { TicketTransferHeader } from '../frame/TicketTransferHeader';
import { type Answers, hasQuestions, type StepProps } from './step';
import { TicketTransferFooterButtons } from './TicketTransferFooterButtons';

interface AcceptProps extends StepProps {
  checkoutFieldsAndResponses?: Answers;
  setCreatedOrderId: (orderId?: string) => void;
}

export const AcceptPendingTicketTransfer = ({
  checkoutFieldsAndResponses,
  setCreatedOrderId,
  ...step
}: AcceptProps) => (
  <TicketTransferDecision
    {...step}
    decision="accepted"
    answers={checkoutFieldsAndResponses}
    onDecided={(createdOrderId) => {
      setCreatedOrderId(createdOrderId);
      step.updateStep('ticketsAccepted');
    }}
    onNo={() => step.updateStep(hasQuestions(step.ticketTransfer) ? 'customFields' : 'pending')}
  />
);

export const DenyPendingTicketTransfer = (step: StepProps) => (
  <TicketTransferDecision
    {...step}
    decision="declined"
    onDecided={() => step.updateStep('ticketsDeclined')}
    onNo={() => step.updateStep('pending')}
  />
);

interface Props extends StepProps {
  decision: 'accepted' | 'declined';
  answers?: Answers;
  onDecided: (createdOrderId?: string) => void;
  onNo: () => void;
}

const words = {
  accepted: { verb: 'accept ', failure: 'There was an issue securing these tickets' },
  declined: { verb: 'decline ', failure: 'There was an issue declining these tickets' },
};

/** Asks once more, then tells the server. */
function TicketTransferDecision({ ticketTransfer, colors, track, decision, answers, onDecided, onNo }: Props) {
  const { _id: transferId, items, senderAccountData } = ticketTransfer;
  const { verb, failure } = words[decision];
  const quiet = toRGBA(colors.textColor, 0.7);
  const { showFailure } = useToast();
  const { mutate, isPending } = useUpdateTransferredOrder({
    onSuccess({ createdOrderId }) {
      haptic('success');
      onDecided(createdOrderId);
    },
    onError: (error) => showFailure(error, failure),
  });

  return (
    <>
      {/* A long name scrolls, and leaves the buttons their room. */}
      <ScrollView showsVerticalScrollIndicator={false} style={{ flex: 1 }}>
        <TicketTransferHeader
          color={quiet}
          title={
            <>
              <TicketTransferHeader title="Are you sure you want to " color={quiet} />
              <TicketTransferHeader title={verb} color={colors.textColor} />
              <TicketTransferHeader
                title={`${senderAccountData.accountFirstName}'s ${pluralize('ticket', items.length)}?`}
                color={quiet}
              />
            </>
          }
        />
      </ScrollView>
      <TicketTransferFooterButtons
        colors={colors}
        primaryButtonProps={{
          text: 'Yes',
          loading: isPending,
          loadingBackground: Colors.grey,
          onPress() {
            track('Mobile- Final Ticket Action - Ticket Transfer', decision);
            mutate({ transferId, status: decision, checkoutResponses: answers });
          },
        }}
        secondaryParagraphProps={{ text: 'No', disabled: isPending, onPress: onNo }}
      />
    </>
  );
}
