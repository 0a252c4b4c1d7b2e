import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { showCancelRSVPAlert, useCancelRSVP } from '@/features/order-data/useCancelRSVP';

/** Asks first, then cancels. */
export function useCancelRSVPOfEvent() {
  const { eventId } = useEventPageContext();
  const { cancelRSVP, isLoading } = useCancelRSVP();
  return {
    askToCancelRSVP: () => showCancelRSVPAlert({ onConfirm: () => cancelRSVP({ eventId }) }),
    isCancellingRSVP: isLoading,
  };
}
