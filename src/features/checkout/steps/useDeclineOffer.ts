import { useOptimisticRemoveWaitlistEntry, useRejectWaitlistOffer } from '@/features/waitlist/waitlistEntries';
import { alert } from '@/platform/dialogs/alert';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Asks, declines, and leaves the checkout also when declining fails. */
export function useDeclineOffer(waitlistEntryId: string | undefined, onClose: () => void) {
  const { showFailure } = useToast();
  const { optimisticRemoveWaitlistEntry } = useOptimisticRemoveWaitlistEntry();
  const { mutate: rejectWaitlistOffer, isPending: isDeclining } = useRejectWaitlistOffer({
    onSuccess(_, declined) {
      optimisticRemoveWaitlistEntry(declined.waitlistEntryId);
      onClose();
    },
    onError(error) {
      showFailure(error, 'Error');
      onClose();
    },
  });
  return {
    askToDecline: () =>
      showDeclineWaitlistOfferAlert(() => rejectWaitlistOffer({ waitlistEntryId: waitlistEntryId ?? '' })),
    isDeclining,
  };
}

const showDeclineWaitlistOfferAlert = (onDecline: () => void) =>
  alert(
    'Decline waitlist offer?',
    'You will no longer be able to purchase these tickets and will need to rejoin the waitlist.',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Decline', onPress: onDecline },
    ],
  );
