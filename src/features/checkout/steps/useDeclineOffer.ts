import { showDeclineWaitlistOfferAlert } from '@/features/waitlist/showDeclineWaitlistOfferAlert';
import { useOptimisticRemoveWaitlistEntry } from '@/features/waitlist/useOptimisticRemoveWaitlistEntry';
import { useRejectWaitlistOffer } from '@/features/waitlist/useRejectWaitlistOffer';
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
