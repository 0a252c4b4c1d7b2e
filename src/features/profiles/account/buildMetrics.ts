import type { AccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { withAbbreviation } from '@/shell/text/money';
import type { ProfileMetric } from '../ProfileMetrics';

type Ways = { navigateToFollowers: () => void; navigateToFollowing: () => void };

/** The lists behind the counts open for their owner only. */
export function buildMetrics(account: AccountPublicProfile, ways: Ways): ProfileMetric[] {
  const { isMe, permissions, eventsAttended = 0, guestlistClicks = 0, followersCount = 0 } = account;
  if (!permissions.isPublicProfile && !isMe) return [];
  const following = (account.groupsFollowingCount ?? 0) + (account.accountsFollowingCount ?? 0);
  const own = isMe ? ways : undefined;
  return [
    { label: 'events', metric: withAbbreviation(eventsAttended) },
    { label: 'views', metric: withAbbreviation(guestlistClicks) },
    { label: 'followers', metric: withAbbreviation(followersCount), onPress: own?.navigateToFollowers },
    { label: 'following', metric: withAbbreviation(following), onPress: own?.navigateToFollowing },
  ];
}
