import { type RouterInputs, trpc } from '@/services/api/trpc';
import { shownIn } from '@/services/api/wishes';
import { type Followed, type FollowOptions, useFollowAccount, useUnfollowAccount } from './useFollowAccount';

type Reactors = RouterInputs['stream']['getEmojiReactors'];
type Options = FollowOptions<Followed>;

export const useFollowAccountFromActivityFeed = (reactors: Reactors, options?: Options) =>
  useFollowAccount(options, ({ accountId }) => [mark(reactors, accountId, true)]);

export const useUnfollowAccountFromActivityFeed = (reactors: Reactors, options?: Options) =>
  useUnfollowAccount(options, ({ accountId }) => [mark(reactors, accountId, false)]);

/** In the list of those who reacted. */
const mark = (reactors: Reactors, accountId: string | string[], isFollowing: boolean) =>
  shownIn(trpc.stream.getEmojiReactors.queryKey(reactors), ({ reactions }) => ({
    reactions: reactions.map((group) => ({
      ...group,
      usersData: group.usersData?.map((user) =>
        [accountId].flat().includes(user.accountId) ? { ...user, isFollowing } : user,
      ),
    })),
  }));
