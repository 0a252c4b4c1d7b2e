import { alert } from '@/platform/dialogs/alert';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Ask first, with `showCancelRSVPAlert`. A failure is told also when the asking screen has closed meanwhile. */
export function useCancelRSVP() {
  const { showFailure } = useToast();
  const { mutate, isPending } = useWrite(
    trpc.events.cancelRSVP.mutationOptions({ onError: (error) => showFailure(error, 'Failed to cancel RSVP') }),
    { changes: 'ordersChanged' },
  );
  return { cancelRSVP: mutate, isLoading: isPending };
}

export const showCancelRSVPAlert = ({ onConfirm, onCancel }: { onConfirm: () => void; onCancel?: () => void }) =>
  alert('Cancel your RSVP?', "You'll lose your spot. You can RSVP again later if space is still available.", [
    { text: 'Back', style: 'cancel', onPress: onCancel },
    { text: 'Confirm', style: 'destructive', onPress: onConfirm },
  ]);
