import { useContactsPermission } from '@/features/contacts/useContactsPermission';
import type { EventSummary } from '@/features/event-feeds/EventSummary';
import { useGetAccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { useSession } from '@/services/session/SessionContext';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import type { CardPress, ExploreTabValue } from '../card/useExploreCard';

type Totals = { numberOfTrendingEvents: number; numberOfRecommendedEvents: number };

/** Tells of an event that is opened from a list, with what may explain the choice. */
export function useTrackCardClick(currentTab: ExploreTabValue, totals: Totals) {
  const { auth } = useSession();
  const accountId = auth?.type === 'account' ? auth.userId : '';
  const profile = useGetAccountPublicProfile({ accountId }, { enabled: !!accountId }).data?.accountPublicProfile;
  const { permissionStatus } = useContactsPermission();
  const { trackExploreEventPageClick } = useTrackRudderStackEvent();

  return (event: EventSummary, listIndex: number, press: CardPress) =>
    void trackExploreEventPageClick(event.id, {
      params: {
        currentTab,
        totalNumberOfTrendingEventsInRequest: totals.numberOfTrendingEvents,
        totalNumberOfRecommendedEventsInRequest: totals.numberOfRecommendedEvents,
        numberOfOrganizersFollowed: profile?.groupsFollowingCount ?? 0,
        numberOfOrganizersAttended: profile?.attendedGroupIds?.length ?? 0,
        hasSyncedContacts: permissionStatus === 'granted',
        listIndex,
        ...press,
        ...event,
      },
    });
}
