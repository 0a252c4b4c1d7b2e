import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { useInvalidateQueriesForWaitlist } from './useInvalidateQueriesForWaitlist';

type Options = NonNullable<Parameters<typeof trpc.waitlist.updateWaitlistEntry.mutationOptions>[0]>;

/** Changes how many tickets somebody waits for, or ends the wait. */
export function useUpdateWaitlistEntry(options: Pick<Options, 'onSuccess' | 'onError'>) {
  const invalidateQueriesForWaitlist = useInvalidateQueriesForWaitlist();
  return useMutation(
    trpc.waitlist.updateWaitlistEntry.mutationOptions({ ...options, onSettled: invalidateQueriesForWaitlist }),
  );
}
