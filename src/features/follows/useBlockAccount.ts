import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { writeAccountFollow } from './cache/followFlags';
import { type FollowOptions, personOf } from './useFollowAccount';
import { useOptimisticUpdateGetAccountsFromContactImport } from './useOptimisticUpdateGetAccountsFromContactImport';

type Options = FollowOptions<{ accountId: string }>;

/** A block also ends the follows between the two. */
export function useBlockAccount(caller: Options = {}) {
  const { optimisticUnfollow, reset } = useOptimisticUpdateGetAccountsFromContactImport();
  return useWrite(
    trpc.social.account.blockAccount.mutationOptions({
      onMutate(variables) {
        optimisticUnfollow(variables.accountId);
        caller.onMutate?.(variables);
      },
      onSuccess(result, variables) {
        writeAccountFollow(variables.accountId, false);
        caller.onSuccess?.(result, variables);
      },
      onError: caller.onError,
      onSettled() {
        reset();
        caller.onSettled?.();
      },
    }),
    { changes: ['followsChanged', 'blocksChanged'], thing: personOf, endsWhenShown: true },
  );
}

export function useUnblockAccount(caller: Options = {}) {
  const { reset } = useOptimisticUpdateGetAccountsFromContactImport();
  return useWrite(
    trpc.social.account.unblockAccount.mutationOptions({
      ...caller,
      onSettled() {
        reset();
        caller.onSettled?.();
      },
    }),
    { changes: 'blocksChanged', thing: personOf, endsWhenShown: true },
  );
}
