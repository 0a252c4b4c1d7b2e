import { formatDistanceStrict } from 'date-fns';
import { View } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import type { RouterOutputs } from '@/services/api/trpc';
import { Text } from '@/ui/foundation/text/Text';
import { VexoVerified } from '@/ui/foundation/text/VexoVerified';
import { cn } from '@/ui/foundation/tokens/cn';
import { ActivityFeedAvatar } from './ActivityFeedAvatar';

export type FeedItem = NonNullable<
  RouterOutputs['stream']['getMostRecentOrganizerActivity']['mostRecentOrganizerFeedItem']
>;

interface Props {
  activity: FeedItem;
  /** The organization, which speaks for everybody who posts in its name. */
  organizerInfo: { name: string; image?: string | null; isVerified: boolean };
  /** Reactions and replies come with the screens of the feed: until then a post can only be drawn without them. */
  showFooter: false;
  maxBodyLines?: number;
  lightMode?: boolean;
  className?: string;
}

/** An organizer's post in the feed of an event. */
export function ActivityItem({ activity, organizerInfo, maxBodyLines, lightMode = false, className }: Props) {
  const { name, image, isVerified } = organizerInfo;
  const textClassName = ActivityFeedColors.getTextColorClassName(lightMode);
  const secondaryTextClassName = ActivityFeedColors.getSecondaryTextClassName(lightMode);

  return (
    <View className={cn('flex-row gap-3 p-4', className)}>
      <ActivityFeedAvatar uri={image} />
      <View className="flex-1 gap-1">
        <View className="flex-row flex-wrap items-center gap-x-2 gap-y-1">
          <View className="max-w-full shrink flex-row items-center gap-1">
            <Text numberOfLines={1} className={cn('shrink font-sans-medium text-sm', textClassName)}>
              {name}
            </Text>
            {isVerified && <VexoVerified width={12} />}
          </View>
          <View
            className={cn(
              'rounded-full px-2 py-0.5',
              ActivityFeedColors.getSecondaryBackgroundColorClassName(lightMode),
            )}
          >
            <Text className={cn('font-sans-medium text-xs', textClassName)}>Organizer</Text>
          </View>
          <Text className={cn('text-sm', secondaryTextClassName)}>{formatPostTime(activity.ts)}</Text>
        </View>
        <Text numberOfLines={maxBodyLines} className={cn('text-base leading-6', textClassName)}>
          {normalizeActivityText(activity.body)}
        </Text>
      </View>
    </View>
  );
}

const MINUTE_MS = 60_000;

/** A phone's clock may be behind the server's: what was posted "in the future" is new. */
export function formatPostTime(ts: number, now = Date.now()) {
  return now - ts < MINUTE_MS ? 'just now' : formatDistanceStrict(ts, now, { addSuffix: true });
}

/** Keeps the paragraphs that people typed, and drops what their keyboards left between them. */
export const normalizeActivityText = (text: string) =>
  text
    .trim()
    .replace(/[ \t]*\n[ \t]*/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .replace(/[ \t]+/g, ' ');
