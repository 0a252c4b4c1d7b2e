import { type ShownAhead, settle, showAhead } from '@/services/api/shownAhead';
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

export type Followed = { accountId: string | string[] };

/** What a follow, its end and a block are written to. */
export const personOf = ({ accountId }: Followed) => `follow of ${[accountId].flat().join()}`;

type Follow = { isFollowing: boolean };

interface ShowingOptions<Variables> extends FollowOptions<Variables> {
  /** Draws a follow ahead of the answer, and again as it was when it fails. */
  show?: (variables: Variables, isFollowing: boolean) => void;
}

function useFollowSteps<Variables extends Followed>(isFollowing: boolean, caller: ShowingOptions<Variables>) {
  const { optimisticFollow, optimisticUnfollow, reset } = useOptimisticUpdateGetAccountsFromContactImport();
  function show(variables: Variables, isFollowing: boolean) {
    (isFollowing ? optimisticFollow : optimisticUnfollow)(variables.accountId);
    caller.show?.(variables, isFollowing);
  }
  return {
    onMutate(variables: Variables) {
      caller.onMutate?.(variables);
      show(variables, isFollowing);
      return showAhead<Follow>(personOf(variables), { isFollowing: !isFollowing });
    },
    onSuccess(result: unknown, variables: Variables, shown: ShownAhead<Follow>) {
      settle(shown, { isFollowing });
      writeAccountFollow(variables.accountId, isFollowing);
      caller.onSuccess?.(result, variables);
    },
    onError(error: unknown, variables: Variables, shown?: ShownAhead<Follow>) {
      const before = settle(shown);
      if (before.isFollowing !== undefined) show(variables, before.isFollowing);
      reset();
      caller.onError?.(error, variables);
    },
    onSettled: () => caller.onSettled?.(),
  };
}

const follow = { changes: 'followsChanged', thing: personOf, endsWhenShown: true } as const;

/** Follows one account, or a list of them at once. */
export const useFollowAccount = (options: ShowingOptions<{ accountId: string | string[] }> = {}) =>
  useWrite(trpc.social.account.followAccount.mutationOptions(useFollowSteps(true, options)), follow);

export const useUnfollowAccount = (options: ShowingOptions<{ accountId: string }> = {}) =>
  useWrite(trpc.social.account.unfollowAccount.mutationOptions(useFollowSteps(false, options)), follow);
