import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { type FollowOptions, useFollowAccount, useUnfollowAccount } from './useFollowAccount';

type Reactors = RouterInputs['stream']['getEmojiReactors'];
type Options = FollowOptions<{ accountId: string | string[] }>;

export const useFollowAccountFromActivityFeed = (reactors: Reactors, options: Options = {}) =>
  useFollowAccount(showingAtOnce(reactors, true, options));

export const useUnfollowAccountFromActivityFeed = (reactors: Reactors, options: Options = {}) =>
  useUnfollowAccount(showingAtOnce(reactors, false, options));

/** The list of those who reacted shows the change at once. A failure undoes this one press and keeps the others. */
const showingAtOnce = (reactors: Reactors, isFollowing: boolean, caller: Options): Options => ({
  ...caller,
  onMutate(variables) {
    void queryClient.cancelQueries(trpc.stream.getEmojiReactors.queryFilter(reactors));
    writeFlag(reactors, variables.accountId, isFollowing);
    caller.onMutate?.(variables);
  },
  onError(error, variables) {
    writeFlag(reactors, variables.accountId, !isFollowing);
    caller.onError?.(error, variables);
  },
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
