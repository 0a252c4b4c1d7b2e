import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { queryClient, trpc } from '@/services/api/trpc';
import { writeGroupFollow } from './cache/followFlags';
import { settle } from './cache/settle';
import type { FollowOptions } from './parts/FollowOptions';

type Variables = { groupId: string };

const stepsOf = (isFollowing: boolean, caller: FollowOptions<Variables>) => ({
  ...caller,
  onSuccess(result: unknown, variables: Variables) {
    writeGroupFollow(variables.groupId, isFollowing);
    caller.onSuccess?.(result, variables);
  },
  onSettled(_: unknown, error: unknown) {
    caller.onSettled?.();
    if (error) void happened('groupFollowFailed');
    return settle('groupFollowsChanged', error);
  },
});

export const useFollowGroup = (caller: FollowOptions<Variables> = {}) =>
  useMutation(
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
  );

export const useUnfollowGroup = (caller: FollowOptions<Variables> = {}) =>
  useMutation(trpc.social.account.unfollowGroup.mutationOptions(stepsOf(false, caller)));
