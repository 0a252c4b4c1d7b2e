import { useMutation } from '@tanstack/react-query';
import { demandSuccess } from '@/services/api/demandSuccess';
import { trpc } from '@/services/api/trpc';
import { useInvalidateQueriesForWaitlist } from '../useInvalidateQueriesForWaitlist';

export type EntryUpdateOptions = Pick<
  NonNullable<Parameters<typeof trpc.waitlist.updateWaitlistEntry.mutationOptions>[0]>,
  'onSuccess' | 'onError'
>;

/** Changes how many tickets somebody waits for, or ends the wait. */
export function useUpdateWaitlistEntry({ onSuccess, onError }: EntryUpdateOptions) {
  const invalidateQueriesForWaitlist = useInvalidateQueriesForWaitlist();
  return useMutation(
    trpc.waitlist.updateWaitlistEntry.mutationOptions({
      onSuccess(reply, ...rest) {
        demandSuccess(reply);
        onSuccess?.(reply, ...rest);
      },
      onError,
      // Also after a refusal: mostly it means that an offer has come, which the list must show.
      onSettled: invalidateQueriesForWaitlist,
    }),
  );
}
