import { useQueryClient } from '@tanstack/react-query';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { showCancelRSVPAlert } from '@/features/order-data/showCancelRSVPAlert';
import { useCancelRSVP } from '@/features/order-data/useCancelRSVP';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Asks, cancels, and lets the page find its new button. */
export function useCancelRSVPOfEvent(refetchTickets: () => void) {
  const { eventId } = useEventPageContext();
  const client = useQueryClient();
  const { showToast } = useToast();
  const { cancelRSVP, isLoading } = useCancelRSVP();

  const cancel = () =>
    cancelRSVP(
      { eventId },
      {
        onSuccess() {
          void client.invalidateQueries(trpc.events.getEventByUrl.pathFilter());
          refetchTickets();
        },
        onError: ({ message }) => showToast({ type: 'error', title: 'Failed to cancel RSVP', subtitle: message }),
      },
    );
  return { askToCancelRSVP: () => showCancelRSVPAlert({ onConfirm: cancel }), isCancellingRSVP: isLoading };
}
