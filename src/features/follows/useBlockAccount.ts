import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { writeAccountFollow } from './cache/followFlags';
import { settle } from './cache/settle';
import type { FollowOptions } from './parts/FollowOptions';
import { useOptimisticUpdateGetAccountsFromContactImport } from './useOptimisticUpdateGetAccountsFromContactImport';

type Options = FollowOptions<{ accountId: string }>;

/** A block also ends the follows between the two. */
export function useBlockAccount(caller: Options = {}) {
  const { optimisticUnfollow, reset } = useOptimisticUpdateGetAccountsFromContactImport();
  return useMutation(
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
      async onSettled(_, error) {
        reset();
        await Promise.all([settle('followsChanged', error), settle('blocksChanged', error)]);
        caller.onSettled?.();
      },
    }),
  );
}

export function useUnblockAccount(caller: Options = {}) {
  const { reset } = useOptimisticUpdateGetAccountsFromContactImport();
  return useMutation(
    trpc.social.account.unblockAccount.mutationOptions({
      ...caller,
      async onSettled(_, error) {
        reset();
        await settle('blocksChanged', error);
        caller.onSettled?.();
      },
    }),
  );
}
