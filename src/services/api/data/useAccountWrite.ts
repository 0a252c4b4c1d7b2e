import type { UseMutationOptions } from '@tanstack/react-query';
import { trpc } from '../trpc';
import { useWrite } from '../useWrite';
import { shownIn } from '../wishes';
import type { OwnAccount } from './useGetAccount';

export type AccountWriteOptions<Patch> = {
  onSuccess?: (result: unknown, patch: Patch) => void;
  onError?: (error: unknown, patch: Patch) => void;
};

type Rules<Patch> = {
  /** How the account looks once the server has taken the patch. */
  apply: (account: OwnAccount, patch: Patch) => OwnAccount;
  changes?: 'addressConfirmed';
};

/** A write to the own account, with its optimistic update. */
export function useAccountWrite<Result, Failure, Patch>(
  { mutationKey, mutationFn }: Pick<UseMutationOptions<Result, Failure, Patch>, 'mutationKey' | 'mutationFn'>,
  { apply, changes }: Rules<Patch>,
  { onSuccess, onError }: AccountWriteOptions<Patch> = {},
) {
  return useWrite(
    {
      mutationKey,
      mutationFn,
      onSuccess: (result: Result, patch) => onSuccess?.(result, patch),
      onError: (error: Failure, patch) => onError?.(error, patch),
    },
    {
      changes: changes ? ['ownAccountChanged', changes] : 'ownAccountChanged',
      shows: (patch) => [
        shownIn(trpc.accounts.getAccount.queryKey(), ({ account }) => ({ account: apply(account, patch) })),
      ],
      thing: () => 'own account',
    },
  );
}
