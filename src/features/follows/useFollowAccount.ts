import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { writeAccountFollow } from './cache/followFlags';
import { settle } from './cache/settle';
import type { FollowOptions } from './parts/FollowOptions';
import { useOptimisticUpdateGetAccountsFromContactImport } from './useOptimisticUpdateGetAccountsFromContactImport';

function useFollowSteps<Variables extends { accountId: string | string[] }>(
  isFollowing: boolean,
  caller: FollowOptions<Variables>,
) {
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
    async onSettled(_: unknown, error: unknown) {
      await settle('followsChanged', error);
      caller.onSettled?.();
    },
  };
}

/** Follows one account, or a list of them at once. */
export const useFollowAccount = (options: FollowOptions<{ accountId: string | string[] }> = {}) =>
  useMutation(trpc.social.account.followAccount.mutationOptions(useFollowSteps(true, options)));

export const useUnfollowAccount = (options: FollowOptions<{ accountId: string }> = {}) =>
  useMutation(trpc.social.account.unfollowAccount.mutationOptions(useFollowSteps(false, options)));
