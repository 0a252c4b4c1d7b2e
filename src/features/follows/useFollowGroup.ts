import { queryClient, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { writeGroupFollow } from './cache/followFlags';
import type { FollowOptions } from './useFollowAccount';

type Variables = { groupId: string };

const stepsOf = (isFollowing: boolean, caller: FollowOptions<Variables>) => ({
  ...caller,
  onSuccess(result: unknown, variables: Variables) {
    writeGroupFollow(variables.groupId, isFollowing);
    caller.onSuccess?.(result, variables);
  },
});

const follow = {
  changes: (_: Variables, result?: unknown) =>
    result ? ('groupFollowsChanged' as const) : (['groupFollowsChanged', 'groupFollowFailed'] as const),
  thing: ({ groupId }: Variables) => `follow of ${groupId}`,
  endsWhenShown: true,
} as const;

export const useFollowGroup = (caller: FollowOptions<Variables> = {}) =>
  useWrite(
    trpc.social.account.followGroup.mutationOptions({
      ...stepsOf(true, caller),
      onMutate(variables) {
        caller.onMutate?.(variables);
        queryClient.setQueryData(
          trpc.social.getSuggestedGroups.queryKey({}),
          (suggested) => suggested && { groups: suggested.groups.filter(({ _id }) => _id !== variables.groupId) },
        );
      },
    }),
    follow,
  );

export const useUnfollowGroup = (caller: FollowOptions<Variables> = {}) =>
  useWrite(trpc.social.account.unfollowGroup.mutationOptions(stepsOf(false, caller)), follow);
