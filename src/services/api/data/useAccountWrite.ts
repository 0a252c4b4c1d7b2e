import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { happened } from '../happened';
import { queryClient, trpc } from '../trpc';
import type { OwnAccount } from './useGetAccount';

export type AccountWriteOptions<Patch> = {
  onSuccess?: (result: unknown, patch: Patch) => void;
  onError?: (error: unknown, patch: Patch) => void;
};

/** A write to the own account, which the held account shows ahead of the answer. */
export function useAccountWrite<Result, Failure, Patch>(
  { mutationKey, mutationFn }: Pick<UseMutationOptions<Result, Failure, Patch>, 'mutationKey' | 'mutationFn'>,
  apply: (account: OwnAccount, patch: Patch) => OwnAccount,
  { onSuccess, onError }: AccountWriteOptions<Patch> = {},
) {
  const queryKey = trpc.accounts.getAccount.queryKey();
  return useMutation({
    mutationKey,
    mutationFn,
    meta: { endsRefusedSession: true },
    async onMutate(patch: Patch) {
      await queryClient.cancelQueries({ queryKey });
      const previousData = queryClient.getQueryData(queryKey);
      if (previousData) queryClient.setQueryData(queryKey, { account: apply(previousData.account, patch) });
      return { previousData };
    },
    onSuccess: (result: Result, patch) => onSuccess?.(result, patch),
    onError(error: Failure, patch, context) {
      // After a logout nothing is held, and the account must not come back.
      queryClient.setQueryData(queryKey, (held) => held && context?.previousData);
      onError?.(error, patch);
    },
    // Also after a failure: what was put back may be older than a second write.
    onSettled: () => void happened('ownAccountChanged'),
  });
}
