import type { EventPageData } from '@/features/event-data/useGetEventByUrl';
import type { OrganizerInfo } from '../FeedItem';

export type FeedViewer = ReturnType<typeof describeFeedViewer>;

/** What an event's record says of its feed, and of the viewer's place in it. A locked record says next to nothing. */
export function describeFeedViewer(record: EventPageData, currentAccountId?: string) {
  const event = record.passwordUnlocked ? record : undefined;
  const { attendeeData, groupData, eventType } = event ?? {};
  const organizerInfo: OrganizerInfo | undefined = groupData && {
    name: groupData.groupName,
    image: groupData.groupImage,
    isVerified: groupData.isVerified,
  };
  return {
    currentAccountId,
    eventId: record.eventData.eventId,
    groupId: groupData?.groupId,
    organizerInfo,
    isOrganizer: !!attendeeData?.canPostAsOrganizer,
    isAttendee: !!attendeeData?.isAttendee,
    hasFeedAccess: !!attendeeData?.hasActivityFeedAccess,
    canInteract: event?.roleData.hasActivityFeedInteractAccess ?? true,
    hasNoFeed: !!eventType && !eventType.enableEventActivity,
    isRSVPEvent: !!(eventType?.isRSVPEvent || eventType?.isApprovalOnlyRSVPEvent),
  };
}

/** What every analytics event of the feed tells. */
export const trackedFacts = ({ eventId, groupId, isAttendee, isOrganizer }: FeedViewer) => ({
  eventId,
  groupId,
  isAttendee,
  isOrganizer,
});
