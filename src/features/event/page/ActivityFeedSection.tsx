import type { OpenEvent } from '../record/EventPageData';
import { EventActivityFeedPreview } from '../sections/EventActivityFeedPreview';
import { useGetMostRecentOrganizerActivity } from '../sections/useGetMostRecentOrganizerActivity';
import { useNavigateToEventActivityFeed } from '../sections/useNavigateToEventActivityFeed';

export function ActivityFeedSection({ event, backgroundColorClassName }: Props) {
  const { eventData, eventType, groupData } = event;
  const { lightMode } = eventType;
  const latest = useGetMostRecentOrganizerActivity({ eventId: eventData.eventId });
  const navigateToFeed = useNavigateToEventActivityFeed();

  return (
    <EventActivityFeedPreview
      activity={latest.data?.mostRecentOrganizerFeedItem}
      isLoading={latest.isPending}
      organizerInfo={{ name: groupData.groupName, image: groupData.groupImage, isVerified: groupData.isVerified }}
      onNavigateToFeed={(openCommentModal) => navigateToFeed({ eventUrl: eventData.url, openCommentModal, lightMode })}
      lightMode={lightMode}
      backgroundColorClassName={backgroundColorClassName}
    />
  );
}

type Props = { event: OpenEvent; backgroundColorClassName: string };
