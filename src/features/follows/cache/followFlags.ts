import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { type Drawing, shownIn } from '@/services/api/wishes';

const { accounts, events, groups } = trpc;

/** On the profiles of these accounts. */
export function accountFollow(accountIds: string | string[], isViewerFollowing: boolean): Drawing {
  const ids = new Set([accountIds].flat());
  return shownIn(accounts.getAccountPublicProfile.queryKey(), (answer) => {
    const { accountPublicProfile: profile } = answer;
    if (!ids.has(profile.accountId) || profile.isViewerFollowing === isViewerFollowing) return answer;
    const followersCount = Math.max((profile.followersCount ?? 0) + (isViewerFollowing ? 1 : -1), 0);
    return { accountPublicProfile: { ...profile, isViewerFollowing, followersCount } };
  });
}

type Cards = RouterOutputs['events']['getLikedEvents'];

/** On the organization's profile, and on the pages and cards of its events. */
export function groupFollow(groupId: string, followsGroup: boolean): Drawing[] {
  const marked = (cards: Cards) => ({
    ...cards,
    events: cards.events.map((card) => (card.groupId === groupId ? { ...card, followsGroup } : card)),
  });
  return [
    shownIn(groups.getGroupProfile.queryKey(), (profile) =>
      profile.groupId === groupId ? { ...profile, isFollowing: followsGroup } : profile,
    ),
    shownIn(events.getEventByUrl.queryKey(), (page) =>
      page.passwordUnlocked && page.groupData.groupId === groupId && page.attendeeData
        ? { ...page, attendeeData: { ...page.attendeeData, followsGroup } }
        : page,
    ),
    // The saved list and "For You" stay open under the profile, and "For You" would come back in another order if asked
    // anew.
    shownIn(events.getLikedEvents.queryKey(), marked),
    shownIn(events.getRecommendedExploreEvents.infiniteQueryKey(), (feed) => ({
      ...feed,
      pages: feed.pages.map(marked),
    })),
  ];
}
