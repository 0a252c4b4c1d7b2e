/*
 * Leads the receiver of a transfer through one modal, from a first look over the organizer's
 * questions and a confirmation to an outcome. The sheet owns what must outlive a single step: the
 * step reached, the answers and the id of the new order. Each step gets `updateStep` and moves the
 * flow on by itself, while the sheet picks the component, the height and the closing behaviour
 * that belong to the current step.
 */
import { type ReactNode, useRef, useState } from 'react';
import { pluralize } from '@/domain/text';
import { useGetImageColors } from '@/features/event-data/useGetImageColors';
import type { TicketTransfer } from '@/features/order-data/ticketTransfers';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { getColorInformationFromVibrantColor } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { PendingTicketCheckoutFields } from './sheet/PendingTicketCheckoutFields';
import { PendingTicketTransferBody } from './sheet/PendingTicketTransferBody';
import { type Answers, isConfirmation, isOutcome, type StepProps, type TicketTransferStep } from './sheet/step';
import { TicketTransferConfirmation } from './sheet/TicketTransferConfirmation';
import { AcceptPendingTicketTransfer, DenyPendingTicketTransfer } from './sheet/TicketTransferDecision';
import { TicketTransferStepAnimationWrapper } from './sheet/TicketTransferStepAnimationWrapper';
import { useTrackTicketTransfer } from './sheet/useTrackTicketTransfer';

interface Props {
  ticketTransfer: TicketTransfer;
  /**
   * Handed to tracking only; it changes nothing on screen.
   */
  clickedOnTicketTransferBanner: boolean;
  isOpen: boolean;
  onClose: () => void;
}

/** Tickets that somebody has sent: take them or not. */
export function TicketTransferSheet({ ticketTransfer, clickedOnTicketTransferBanner, isOpen, onClose }: Props) {
  // How far the user has come in this sheet. What is shown is `step`, which also heeds the
  // transfer's status.
  const [reached, updateStep] = useState<TicketTransferStep>('pending');
  const { status, toOrderId } = ticketTransfer;
  // The sheet opens on what a banner knew, and the sender may have been quicker. Its link outlasts the answer.
  const ended = status === 'accepted' ? 'ticketsAccepted' : 'invalid';
  // The status overrules the first step only. With `reached` at 'pending' and a status of
  // 'accepted' the sheet shows 'ticketsAccepted', but at 'confirmAccept' it stays there whatever
  // the status becomes, so a refetch can't pull a step away from under the user.
  const step = reached === 'pending' && status !== 'pending' ? ended : reached;
  // Kept here because one step is rendered at a time, and a step's own state would be lost on the
  // way back from the confirmation.
  const [answers, setAnswers] = useState<Answers>();
  // An id set by the acceptance wins; until then the one on the transfer is used, if it has one.
  const [createdOrderId = toOrderId, setCreatedOrderId] = useState<string>();
  /** True once the route names the new order, which the sheet's closing must not take away. */
  const isLeaving = useRef(false);
  const track = useTrackTicketTransfer(ticketTransfer, clickedOnTicketTransferBanner);
  const { replaceRouteToOrders } = useNavigateToOrders();
  const flyer = useGetImageColors({ imageUrl: ticketTransfer.eventData.eventFlyer });
  // Must stay below the hooks, which have to run on every render. A flyer that fails to load
  // doesn't hold the sheet back: the brand colour takes over.
  if (flyer.isPending) return null;

  const vibrant = flyer.data?.vibrant ?? Colors.palettes.brand[900];
  const props: StepProps = {
    ticketTransfer,
    vibrant,
    colors: getColorInformationFromVibrantColor(vibrant),
    updateStep,
    track,
  };
  const close = { text: 'Close', onPress: onClose };
  const viewTickets = {
    text: `View ${pluralize('Ticket', ticketTransfer.items.length)}`,
    onPress() {
      // Set before the route changes, and as a ref, so that the modal's `onClose` sees it at once
      // without waiting for a render.
      isLeaving.current = true;
      replaceRouteToOrders({ accountOrderId: createdOrderId, clickedOnTicketTransferBanner: 'false', transfer: '' });
    },
  };

  // The `Record` type makes a new step name a compile error until it has an entry here. The
  // entries are functions so that only the current step's element is created.
  const steps: Record<TicketTransferStep, () => ReactNode> = {
    pending: () => <PendingTicketTransferBody {...props} />,
    customFields: () => (
      <PendingTicketCheckoutFields {...props} answers={answers} setCheckoutFieldsAndResponses={setAnswers} />
    ),
    confirmAccept: () => (
      <AcceptPendingTicketTransfer
        {...props}
        checkoutFieldsAndResponses={answers}
        setCreatedOrderId={setCreatedOrderId}
      />
    ),
    confirmDecline: () => <DenyPendingTicketTransfer {...props} />,
    // Without a known order id there is nothing to lead to, so the button merely closes the sheet.
    ticketsAccepted: () => (
      <TicketTransferConfirmation
        {...props}
        status="accepted"
        actionButtonProps={createdOrderId ? viewTickets : close}
      />
    ),
    ticketsDeclined: () => <TicketTransferConfirmation {...props} status="declined" actionButtonProps={close} />,
    invalid: () => <TicketTransferConfirmation {...props} status="invalid" actionButtonProps={close} />,
  };

  return (
    <Modal
      isOpen={isOpen}
      onClose={() => {
        if (!isLeaving.current) onClose();
      }}
      snapPoints={[isConfirmation(step) ? '50%' : '100%']}
      hideHeader
      closeButtonHidden
      enablePanDownToClose={step !== 'customFields'}
      noPadding
      blurIntensity={0}
      backgroundStyle={{ backgroundColor: vibrant, borderRadius: 0, borderWidth: 0 }}
    >
      <TicketTransferStepAnimationWrapper
        step={step}
        useCenteredBody={isOutcome(step)}
        iconColor={props.colors.textColor}
      >
        {steps[step]()}
      </TicketTransferStepAnimationWrapper>
    </Modal>
  );
}
