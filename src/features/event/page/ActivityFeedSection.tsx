import type { OpenEvent } from '@/features/event-data/EventPageData';
import { useNavigateToEventActivityFeed } from '@/shell/navigation/go/event';
import { EventActivityFeedPreview } from '../sections/EventActivityFeedPreview';
import { useGetMostRecentOrganizerActivity } from '../sections/useGetMostRecentOrganizerActivity';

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
