import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { queryClient, type RouterOutputs, trpc } from '@/services/api/trpc';
import { writeHeld } from '@/services/api/writeHeld';

export function writeAccountFollow(accountIds: string | string[], isViewerFollowing: boolean) {
  const ids = new Set([accountIds].flat());
  rewrite<RouterOutputs['accounts']['getAccountPublicProfile']>(
    trpc.accounts.getAccountPublicProfile,
    ({ accountPublicProfile: profile }) => {
      if (!ids.has(profile.accountId) || profile.isViewerFollowing === isViewerFollowing) return;
      const followersCount = Math.max((profile.followersCount ?? 0) + (isViewerFollowing ? 1 : -1), 0);
      return { accountPublicProfile: { ...profile, isViewerFollowing, followersCount } };
    },
  );
}

type Cards = RouterOutputs['events']['getLikedEvents'];

export function writeGroupFollow(groupId: string, isFollowing: boolean) {
  rewrite<RouterOutputs['groups']['getGroupProfile']>(trpc.groups.getGroupProfile, (profile) =>
    profile.groupId === groupId ? { ...profile, isFollowing } : undefined,
  );
  rewrite<RouterOutputs['events']['getEventByUrl']>(trpc.events.getEventByUrl, (page) =>
    page.passwordUnlocked && page.groupData.groupId === groupId && page.attendeeData
      ? { ...page, attendeeData: { ...page.attendeeData, followsGroup: isFollowing } }
      : undefined,
  );

  // The saved list and "For You" stay open under the profile, and "For You" would come back in another order if asked
  // anew.
  const marked = (cards: Cards) => ({
    ...cards,
    events: cards.events.map((card) => (card.groupId === groupId ? { ...card, followsGroup: isFollowing } : card)),
  });
  rewrite<Cards>(trpc.events.getLikedEvents, marked);
  rewrite<InfiniteData<Cards>>(trpc.events.getRecommendedExploreEvents, (feed) => ({
    ...feed,
    pages: feed.pages.map(marked),
  }));
}

/** Changes every held answer of a read that `change` has something to say about. */
function rewrite<Answer extends object>(
  read: { pathKey: () => QueryKey },
  change: (answer: Answer) => Answer | undefined,
) {
  for (const query of queryClient.getQueryCache().findAll({ queryKey: read.pathKey() })) {
    const { queryKey, state } = query;
    const changed = state.data && change(state.data as Answer);
    if (!changed) continue;
    writeHeld(query, changed);
    // An answer on its way, as after the sign-in that a follow asked for, would bring the old flag back.
    if (state.fetchStatus === 'fetching') void queryClient.refetchQueries({ queryKey, exact: true });
  }
}
