import { demandSuccess } from '@/services/api/demandSuccess';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

export type EntryUpdateOptions = Pick<
  NonNullable<Parameters<typeof trpc.waitlist.updateWaitlistEntry.mutationOptions>[0]>,
  'onSuccess' | 'onError'
>;

/** Changes how many tickets somebody waits for, or ends the wait. */
export function useUpdateWaitlistEntry({ onSuccess, onError }: EntryUpdateOptions) {
  return useWrite(
    trpc.waitlist.updateWaitlistEntry.mutationOptions({
      onSuccess(reply, ...rest) {
        demandSuccess(reply);
        onSuccess?.(reply, ...rest);
      },
      onError,
    }),
    {
      changes: 'waitlistChanged',
      thing: ({ waitlistEntryId }) => waitlistEntryId,
    },
  );
}
