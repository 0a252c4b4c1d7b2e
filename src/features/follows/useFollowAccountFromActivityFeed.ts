import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { type Followed, type FollowOptions, useFollowAccount, useUnfollowAccount } from './useFollowAccount';

type Reactors = RouterInputs['stream']['getEmojiReactors'];
type Options = FollowOptions<Followed>;

export const useFollowAccountFromActivityFeed = (reactors: Reactors, options: Options = {}) =>
  useFollowAccount(showingAtOnce(reactors, options));

export const useUnfollowAccountFromActivityFeed = (reactors: Reactors, options: Options = {}) =>
  useUnfollowAccount(showingAtOnce(reactors, options));

/** The list of those who reacted shows the change at once. A failure undoes this one press and keeps the others. */
const showingAtOnce = (reactors: Reactors, caller: Options) => ({
  ...caller,
  onMutate(variables: Followed) {
    void queryClient.cancelQueries(trpc.stream.getEmojiReactors.queryFilter(reactors));
    caller.onMutate?.(variables);
  },
  show: ({ accountId }: Followed, isFollowing: boolean) => writeFlag(reactors, accountId, isFollowing),
});

function writeFlag(reactors: Reactors, accountId: string | string[], isFollowing: boolean) {
  const ids = [accountId].flat();
  queryClient.setQueryData(
    trpc.stream.getEmojiReactors.queryKey(reactors),
    (held) =>
      held && {
        reactions: held.reactions.map((group) => ({
          ...group,
          usersData: group.usersData.map((user) => (ids.includes(user.accountId) ? { ...user, isFollowing } : user)),
        })),
      },
  );
}
