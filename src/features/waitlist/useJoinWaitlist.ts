import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { useInvalidateQueriesForWaitlist } from './useInvalidateQueriesForWaitlist';

type Options = NonNullable<Parameters<typeof trpc.waitlist.joinWaitlist.mutationOptions>[0]>;

export const useJoinWaitlist = (options: Pick<Options, 'onSuccess' | 'onError'>) => {
  const invalidateQueriesForWaitlist = useInvalidateQueriesForWaitlist();
  return useMutation(
    trpc.waitlist.joinWaitlist.mutationOptions({ ...options, onSettled: invalidateQueriesForWaitlist }),
  );
};
