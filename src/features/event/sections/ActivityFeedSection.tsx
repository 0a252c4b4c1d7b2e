import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { ActivityFeedAvatar } from '@/features/activity-feed/ActivityFeedAvatar';
import { ActivityItem, ActivityItemSkeleton } from '@/features/activity-feed/ActivityItem';
import type { FeedItem, OrganizerInfo } from '@/features/activity-feed/FeedItem';
import type { OpenEvent } from '@/features/event-data/useGetEventByUrl';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { useFetchAndSetTabBarProfilePictureUrl } from '@/services/api/data/useFetchAndSetTabBarProfilePictureUrl';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useNavigateToEventActivityFeed } from '@/shell/navigation/go/event';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';

type SectionProps = { event: OpenEvent; backgroundColorClassName: string };

export function ActivityFeedSection({ event, backgroundColorClassName }: SectionProps) {
  const { eventData, eventType, groupData, attendeeData } = event;
  const { lightMode } = eventType;
  const latest = useGetMostRecentOrganizerActivity({ eventId: eventData.eventId });
  const navigateToFeed = useNavigateToEventActivityFeed();

  return (
    <EventActivityFeedPreview
      activity={latest.data?.mostRecentOrganizerFeedItem}
      isLoading={latest.isPending}
      isInviting={!!attendeeData?.hasActivityFeedInteractAccess}
      organizerInfo={{ name: groupData.groupName, image: groupData.groupImage, isVerified: groupData.isVerified }}
      onNavigateToFeed={(openCommentModal) => navigateToFeed({ eventUrl: eventData.url, openCommentModal, lightMode })}
      lightMode={lightMode}
      backgroundColorClassName={backgroundColorClassName}
    />
  );
}

/** The organizer's latest post. Only guests of the event may read it. */
const useGetMostRecentOrganizerActivity = (
  input: RouterInputs['stream']['getMostRecentOrganizerActivity'],
  options?: QueryChoices,
) => useQuery(trpc.stream.getMostRecentOrganizerActivity.queryOptions(input, options));

interface Look {
  lightMode?: boolean;
  backgroundColorClassName: string;
}

interface Props extends Look {
  /** The organizer's latest post. */
  activity?: FeedItem;
  isLoading: boolean;
  /** Whether to ask for the first word, where the organizer hasn't posted. */
  isInviting: boolean;
  organizerInfo: OrganizerInfo;
  /** Told whether the feed should open ready for a comment. */
  onNavigateToFeed: (openCommentModal: boolean) => void;
  className?: string;
}

/** Leads into the event's feed: by what the organizer last said, or by an invitation to speak first. */
function EventActivityFeedPreview({
  activity,
  isLoading,
  isInviting,
  organizerInfo,
  onNavigateToFeed,
  className,
  lightMode = false,
  backgroundColorClassName,
}: Props) {
  if (isLoading) return <ActivityItemSkeleton className={cn('rounded-xl', backgroundColorClassName, className)} />;

  return (
    <Pressable role="button" className={className} onPress={() => onNavigateToFeed(!activity && isInviting)}>
      {({ pressed }) => (
        <View style={{ opacity: pressed ? 0.7 : 1, pointerEvents: 'none' }}>
          {!activity && isInviting ? (
            <Invitation lightMode={lightMode} backgroundColorClassName={backgroundColorClassName} />
          ) : (
            <>
              {activity && (
                <ActivityItem
                  activity={activity}
                  organizerInfo={organizerInfo}
                  maxBodyLines={4}
                  lightMode={lightMode}
                  className={cn('rounded-t-xl', backgroundColorClassName)}
                />
              )}
              <View
                className={cn(activity ? 'rounded-b-xl pr-4 pb-4 pl-16' : 'rounded-xl p-4', backgroundColorClassName)}
              >
                <Text className={cn('text-sm', ActivityFeedColors.getSecondaryTextClassName(lightMode))}>
                  View event activity
                </Text>
              </View>
            </>
          )}
        </View>
      )}
    </Pressable>
  );
}

function Invitation({ lightMode = false, backgroundColorClassName }: Look) {
  const uri = useFetchAndSetTabBarProfilePictureUrl();
  const textClassName = ActivityFeedColors.getTextColorClassName(lightMode);
  return (
    <View className={cn('gap-3 rounded-xl p-4', backgroundColorClassName)}>
      <Text className={cn('text-sm', textClassName)}>Chat with guests or ask a question about the event</Text>
      <View className="flex-row items-center gap-3">
        <ActivityFeedAvatar uri={uri} />
        <View className="flex-1 overflow-hidden rounded-full px-4 py-2">
          <View
            className={cn(
              'absolute inset-0 opacity-30',
              ActivityFeedColors.getSecondaryBackgroundColorClassName(lightMode),
            )}
          />
          <Text className={cn('text-base', textClassName)}>Start the conversation</Text>
        </View>
      </View>
    </View>
  );
}
