import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import type { Drawing } from '@/services/api/wishes';
import { accountFollow } from './cache/followFlags';
import { useOptimisticUpdateGetAccountsFromContactImport } from './useOptimisticUpdateGetAccountsFromContactImport';

/** What a screen adds to a follow or a block. Unlike the callbacks of `mutate`, these run even when it has gone. */
export interface FollowOptions<Variables> {
  onMutate?: (variables: Variables) => void;
  onSuccess?: (result: unknown, variables: Variables) => void;
  onError?: (error: unknown, variables: Variables) => void;
  onSettled?: () => void;
}

export type Followed = { accountId: string | string[] };

/** Whom a follow, its end and a block are written to: "Follow all" arrives before a later press on one of them. */
export const peopleOf = ({ accountId }: Followed) => [accountId].flat().map((id) => `follow of ${id}`);

type Shows = (followed: Followed) => Drawing[];

function useFollowSteps<Variables extends Followed>(
  isFollowing: boolean,
  caller: FollowOptions<Variables> = {},
  shows: Shows = () => [],
) {
  const { optimisticFollow, optimisticUnfollow, reset } = useOptimisticUpdateGetAccountsFromContactImport();
  const options = {
    ...caller,
    onError(error: unknown, variables: Variables) {
      reset();
      caller.onError?.(error, variables);
    },
  };
  const write = {
    changes: 'followsChanged',
    shows: (followed: Variables, result?: unknown) => [
      (isFollowing ? optimisticFollow : optimisticUnfollow)(followed.accountId),
      ...shows(followed),
      ...(result ? [accountFollow(followed.accountId, isFollowing)] : []),
    ],
    thing: peopleOf,
    endsWhenShown: true,
  } as const;
  return { options, write };
}

/** Follows one account, or a list of them at once. */
export function useFollowAccount(caller?: FollowOptions<Followed>, shows?: Shows) {
  const { options, write } = useFollowSteps(true, caller, shows);
  return useWrite(trpc.social.account.followAccount.mutationOptions(options), write);
}

export function useUnfollowAccount(caller?: FollowOptions<{ accountId: string }>, shows?: Shows) {
  const { options, write } = useFollowSteps(false, caller, shows);
  return useWrite(trpc.social.account.unfollowAccount.mutationOptions(options), write);
}
