import type { PropsWithChildren } from 'react';
import { type PressableProps, View } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { useNow } from '@/platform/device/useNow';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { ActivityFeedAvatar } from './ActivityFeedAvatar';
import type { FeedItem, OrganizerInfo } from './FeedItem';
import {
  type ActivityDisplayInfo,
  formatPostTime,
  getActivityDisplayInfo,
  normalizeActivityText,
} from './model/display';

interface Props extends PropsWithChildren {
  activity: FeedItem;
  organizerInfo?: OrganizerInfo;
  maxBodyLines?: number;
  lightMode?: boolean;
  className?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  handleProfilePress?: () => void;
}

/** A post or a reply. Its footer is its child, so that the event's page, which shows none, doesn't load it. */
export function ActivityItem(props: Props) {
  const { activity, organizerInfo, maxBodyLines, lightMode = false, onPress, onLongPress, handleProfilePress } = props;
  const author = getActivityDisplayInfo(activity, organizerInfo);

  return (
    // A post holds buttons, so it can't be one itself: screen readers reach its gestures through the text.
    <Touchable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      onLongPress={onLongPress}
      className={cn('flex-row items-start gap-3 p-4', props.className)}
      pressedOpacity={0.6}
    >
      <Touchable aria-hidden tabIndex={-1} hitSlop={4} onPress={handleProfilePress}>
        <ActivityFeedAvatar uri={author.displayAvatar} />
      </Touchable>
      <View className="flex-1 gap-1">
        <ActivityItemHeader activity={activity} author={author} lightMode={lightMode} onPress={handleProfilePress} />
        <ActivityItemBody {...{ activity, maxBodyLines, lightMode, onPress, onLongPress }} />
        {props.children}
      </View>
    </Touchable>
  );
}

type AuthorProps = { author: ActivityDisplayInfo; lightMode: boolean; onPress?: () => void };

// The header lies over the text, which would take the touches just below the name.
const ActivityItemHeader = ({ activity, ...name }: AuthorProps & { activity: FeedItem }) => (
  <View className="z-10 flex-row flex-wrap items-center gap-x-2 gap-y-1">
    <AuthorName {...name} />
    {activity.isByOrganizer && <OrganizerBadge lightMode={name.lightMode} />}
    <PostTime ts={activity.ts} lightMode={name.lightMode} />
  </View>
);

/** The time is a component of its own, so that a minute that passes draws the times anew and not the posts. */
const PostTime = ({ ts, lightMode }: { ts: number; lightMode: boolean }) => (
  <Text className={cn('text-sm', ActivityFeedColors.getSecondaryTextClassName(lightMode))}>
    {formatPostTime(ts, useNow())}
  </Text>
);

const AuthorName = ({ author, lightMode, onPress }: AuthorProps) => (
  <Touchable role="link" onPress={onPress} className="max-w-full shrink flex-row items-center gap-1">
    <Text
      numberOfLines={1}
      className={cn('shrink font-sans-medium text-sm', ActivityFeedColors.getTextColorClassName(lightMode))}
    >
      {author.displayName}
    </Text>
    {author.isVerified && <VexoVerified width={12} />}
  </Touchable>
);

const ActivityItemBody = ({ activity, maxBodyLines, lightMode = false, onPress, onLongPress }: Props) => (
  <Text
    numberOfLines={maxBodyLines}
    className={cn('text-base leading-6', ActivityFeedColors.getTextColorClassName(lightMode))}
    accessibilityActions={onLongPress && [{ name: 'activate' }, { name: 'longpress', label: 'Options' }]}
    onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'activate' ? onPress : onLongPress)?.()}
  >
    {normalizeActivityText(activity.body)}
  </Text>
);

const OrganizerBadge = ({ lightMode }: { lightMode: boolean }) => (
  <View className={cn('rounded-full px-2 py-0.5', ActivityFeedColors.getSecondaryBackgroundColorClassName(lightMode))}>
    <Text className={cn('font-sans-medium text-xs', ActivityFeedColors.getTextColorClassName(lightMode))}>
      Organizer
    </Text>
  </View>
);

type TouchableProps = Omit<PressableProps, 'children'> & PropsWithChildren<{ pressedOpacity?: number }>;

/** Takes an item's gestures. Without any it is a plain view, and leaves the touch to whatever the item stands in. */
function Touchable({ pressedOpacity = 0.7, ...pressable }: TouchableProps) {
  const { onPress, onLongPress, className, children } = pressable;
  if (!onPress && !onLongPress) return <View className={className}>{children}</View>;
  return <Pressable {...pressable} style={({ pressed }) => pressed && { opacity: pressedOpacity }} />;
}

/** Stands for a post that is on its way. */
export const ActivityItemSkeleton = ({ className }: { className?: string }) => (
  <View className={cn('flex-row gap-3 p-4', className)} aria-busy>
    <Skeleton width={40} height={40} className="rounded-full" />
    <View className="flex-1 gap-3">
      <View className="flex-row gap-2">
        <Skeleton width={128} height={14} />
        <Skeleton width={64} height={14} />
      </View>
      <Skeleton width="100%" height={14} />
      <View className="h-9" />
    </View>
  </View>
);
