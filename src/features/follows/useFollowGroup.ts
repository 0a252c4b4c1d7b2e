import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { groupFollow } from './cache/followFlags';
import type { FollowOptions } from './useFollowAccount';

type Variables = { groupId: string };

const follow = {
  changes: 'groupFollowsChanged',
  thing: ({ groupId }: Variables) => `follow of ${groupId}`,
  endsWhenShown: true,
} as const;

export const useFollowGroup = (options?: FollowOptions<Variables>) =>
  useWrite(trpc.social.account.followGroup.mutationOptions(options), {
    ...follow,
    shows: ({ groupId }, result) => [
      shownIn(trpc.social.getSuggestedGroups.queryKey({}), ({ groups }) => ({
        groups: groups.filter(({ _id }) => _id !== groupId),
      })),
      ...(result ? groupFollow(groupId, true) : []),
    ],
  });

export const useUnfollowGroup = (options?: FollowOptions<Variables>) =>
  useWrite(trpc.social.account.unfollowGroup.mutationOptions(options), {
    ...follow,
    shows: ({ groupId }, result) => (result ? groupFollow(groupId, false) : []),
  });
