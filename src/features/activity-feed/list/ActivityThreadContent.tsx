import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import type { Refresh } from '@/ui/foundation/lists/listRules';
import { cn } from '@/ui/foundation/tokens/cn';
import type { FeedItem } from '../FeedItem';
import { ActivityList, type ActivityListProps } from './ActivityList';

type Shared = 'ref' | 'gestures' | 'lightMode' | 'organizerInfo' | 'canInteract' | 'contentInset';
type Props = Pick<ActivityListProps, Shared> & { activity: FeedItem; loadMoreReplies: Refresh };

/** A post with its replies below it. Until all of them are there a spinner stands in their place. */
export function ActivityThreadContent({ activity, loadMoreReplies, ...list }: Props) {
  const { replies = [], isLoadingMoreReplies = false, hasLoadedAllReplies } = activity;
  const isLoading = isLoadingMoreReplies && !hasLoadedAllReplies;
  const rowClassNames = [cn('pb-4', ActivityFeedColors.getReplyThreadBorderClassName(list.lightMode)), 'pt-4'];
  return (
    <ActivityList
      {...list}
      isThread
      activities={isLoading ? [activity] : [activity, ...replies]}
      isLoading={isLoading}
      hasMore={isLoading}
      onRefresh={loadMoreReplies}
      itemIndexClassNames={(index) => rowClassNames[index]}
    />
  );
}
