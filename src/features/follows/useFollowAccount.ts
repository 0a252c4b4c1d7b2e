import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { writeAccountFollow } from './cache/followFlags';
import { useOptimisticUpdateGetAccountsFromContactImport } from './useOptimisticUpdateGetAccountsFromContactImport';

/** What a screen adds to a follow or a block. Unlike the callbacks of `mutate`, these run even when it has gone. */
export interface FollowOptions<Variables> {
  onMutate?: (variables: Variables) => void;
  onSuccess?: (result: unknown, variables: Variables) => void;
  onError?: (error: unknown, variables: Variables) => void;
  onSettled?: () => void;
}

type Followed = { accountId: string | string[] };

/** What a follow, its end and a block are written to. */
export const personOf = ({ accountId }: Followed) => `follow of ${[accountId].flat().join()}`;

function useFollowSteps<Variables extends Followed>(isFollowing: boolean, caller: FollowOptions<Variables>) {
  const { optimisticFollow, optimisticUnfollow, reset } = useOptimisticUpdateGetAccountsFromContactImport();
  return {
    onMutate(variables: Variables) {
      (isFollowing ? optimisticFollow : optimisticUnfollow)(variables.accountId);
      caller.onMutate?.(variables);
    },
    onSuccess(result: unknown, variables: Variables) {
      writeAccountFollow(variables.accountId, isFollowing);
      caller.onSuccess?.(result, variables);
    },
    onError(error: unknown, variables: Variables) {
      (isFollowing ? optimisticUnfollow : optimisticFollow)(variables.accountId);
      reset();
      caller.onError?.(error, variables);
    },
    onSettled: () => caller.onSettled?.(),
  };
}

const follow = { changes: 'followsChanged', thing: personOf, endsWhenShown: true } as const;

/** Follows one account, or a list of them at once. */
export const useFollowAccount = (options: FollowOptions<{ accountId: string | string[] }> = {}) =>
  useWrite(trpc.social.account.followAccount.mutationOptions(useFollowSteps(true, options)), follow);

export const useUnfollowAccount = (options: FollowOptions<{ accountId: string }> = {}) =>
  useWrite(trpc.social.account.unfollowAccount.mutationOptions(useFollowSteps(false, options)), follow);
