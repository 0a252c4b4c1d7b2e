import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { useInvalidateQueriesForWaitlist } from './useInvalidateQueriesForWaitlist';

type Options = Parameters<typeof trpc.waitlist.updateWaitlistEntry.mutationOptions>[0];

/** Gives an offer back to the queue. Ask first, with `showDeclineWaitlistOfferAlert`. */
export function useRejectWaitlistOffer(options?: Pick<NonNullable<Options>, 'onSuccess' | 'onError'>) {
  const invalidateQueriesForWaitlist = useInvalidateQueriesForWaitlist();
  const { mutate, isPending } = useMutation(
    trpc.waitlist.updateWaitlistEntry.mutationOptions({
      ...options,
      onSettled(result) {
        if (result?.success) invalidateQueriesForWaitlist();
      },
    }),
  );
  return {
    rejectWaitlistOffer: (waitlistEntryId: string) => mutate({ waitlistEntryId, status: 'offered-declined' }),
    isLoading: isPending,
  };
}
