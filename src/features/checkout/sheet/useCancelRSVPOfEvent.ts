import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { showCancelRSVPAlert } from '@/features/order-data/showCancelRSVPAlert';
import { useCancelRSVP } from '@/features/order-data/useCancelRSVP';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Asks first, then cancels. */
export function useCancelRSVPOfEvent() {
  const { eventId } = useEventPageContext();
  const { showFailure } = useToast();
  const { cancelRSVP, isLoading } = useCancelRSVP();

  const cancel = () =>
    cancelRSVP(
      { eventId },
      {
        onError: (error) => showFailure(error, 'Failed to cancel RSVP'),
      },
    );
  return { askToCancelRSVP: () => showCancelRSVPAlert({ onConfirm: cancel }), isCancellingRSVP: isLoading };
}
