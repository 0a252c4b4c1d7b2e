import type { AccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import type { PreRenderedEventDetailsInput } from '@/shell/navigation/params/event/preRenderedEventDetails';
import type { ProfilePreviousEvent } from './useGetAccountProfilePreviousEvents';

export type ProfileUpcomingEvent = NonNullable<AccountPublicProfile['upcomingEvent']>;

const NO_GROUP_NAME = 'No Group Name';

export const previewOfUpcomingEvent = ({ url, ...event }: ProfileUpcomingEvent): PreRenderedEventDetailsInput => ({
  ...event,
  groupName: event.groupName || NO_GROUP_NAME,
});

export function previewOfPreviousEvent(event: ProfilePreviousEvent): PreRenderedEventDetailsInput {
  const { _id, url, groupID, displayGroupName, displayGroupImage, groupVerified, venue, lightmode, ...look } = event;
  return {
    ...look,
    groupName: displayGroupName || NO_GROUP_NAME,
    groupImage: displayGroupImage,
    isVerified: groupVerified,
    venueName: venue.name || 'No Location',
    lightMode: lightmode,
  };
}
