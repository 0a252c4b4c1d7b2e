import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { accountFollow } from './cache/followFlags';
import { type FollowOptions, peopleOf } from './useFollowAccount';
import { useOptimisticUpdateGetAccountsFromContactImport } from './useOptimisticUpdateGetAccountsFromContactImport';

type Options = FollowOptions<{ accountId: string }>;

function useBlockOptions(caller: Options) {
  const { reset } = useOptimisticUpdateGetAccountsFromContactImport();
  return {
    ...caller,
    onSettled() {
      reset();
      caller.onSettled?.();
    },
  };
}

/** A block also ends the follows between the two. */
export function useBlockAccount(caller: Options = {}) {
  const { optimisticUnfollow } = useOptimisticUpdateGetAccountsFromContactImport();
  return useWrite(trpc.social.account.blockAccount.mutationOptions(useBlockOptions(caller)), {
    changes: ['followsChanged', 'blocksChanged'],
    shows: ({ accountId }, result) => [
      optimisticUnfollow(accountId),
      ...(result ? [accountFollow(accountId, false)] : []),
    ],
    thing: peopleOf,
    endsWhenShown: true,
  });
}

export const useUnblockAccount = (caller: Options = {}) =>
  useWrite(trpc.social.account.unblockAccount.mutationOptions(useBlockOptions(caller)), {
    changes: 'blocksChanged',
    thing: peopleOf,
    endsWhenShown: true,
  });
