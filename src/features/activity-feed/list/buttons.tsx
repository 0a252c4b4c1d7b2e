import { SmilePlus } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { type PressableProps, View } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { ActivityFeedAvatar } from '../ActivityFeedAvatar';
import type { EmojiReactionSummary } from '../FeedItem';
import type { ReplyAvatar } from '../model/display';
import { GETSTREAM_RECENT_REACTIONS_LIMIT } from '../model/streamRecords';

export const ACTIVITY_BUTTON_HEIGHT = 36;

type ButtonProps = Omit<PressableProps, 'children'> & { lightMode: boolean };

const Pill = ({ lightMode, className, ...pressable }: PropsWithChildren<ButtonProps>) => (
  <Pressable
    role="button"
    {...pressable}
    className={cn(
      'flex-row items-center justify-center gap-1.5 rounded-full px-3',
      ActivityFeedColors.getSecondaryBackgroundColorClassName(lightMode),
      className,
    )}
    style={({ pressed }) => ({ height: ACTIVITY_BUTTON_HEIGHT, opacity: pressable.disabled ? 0.5 : pressed ? 0.7 : 1 })}
  />
);

export const TextPill = ({ text, ...pill }: ButtonProps & { text: string }) => (
  <Pill {...pill}>
    <Text className={cn('font-sans-medium text-sm', ActivityFeedColors.getTextColorClassName(pill.lightMode))}>
      {text}
    </Text>
  </Pill>
);

export const ShowMoreButton = ({ isLoading, ...pill }: ButtonProps & { isLoading: boolean }) => (
  <TextPill {...pill} text={isLoading ? '...' : 'Show more'} disabled={isLoading} />
);

export const ShowLessButton = (pill: ButtonProps) => <TextPill {...pill} text="Show less" />;

type ChipProps = ButtonProps & { emojiData: EmojiReactionSummary; isActive: boolean };

export const ActivityFeedEmojiReactionButton = ({
  emojiData: { emoji, name, count },
  isActive,
  ...pill
}: ChipProps) => (
  <Pill
    {...pill}
    aria-label={`${name}, ${count}`}
    aria-pressed={isActive}
    accessibilityState={{ selected: isActive }}
    className={cn(isActive && ActivityFeedColors.getEmojiActiveBackgroundClassName(pill.lightMode))}
  >
    <Text className="text-base">{emoji}</Text>
    <Text className={cn('font-sans-bold text-sm', ActivityFeedColors.getTextColorClassName(pill.lightMode))}>
      {count}
    </Text>
  </Pill>
);

export const AddReactionButton = (pill: ButtonProps) => (
  <Pill aria-label="Add a reaction" {...pill}>
    <Icon as={SmilePlus} size={16} className={ActivityFeedColors.getSecondaryTextClassName(pill.lightMode)} />
  </Pill>
);

export const ReplyButton = (pill: ButtonProps) => (
  <Pill {...pill} className="bg-transparent">
    <Text className={cn('font-sans-medium text-sm', ActivityFeedColors.getSecondaryTextClassName(pill.lightMode))}>
      Reply
    </Text>
  </Pill>
);

type RepliesProps = ButtonProps & { uniqueReplierAvatars: ReplyAvatar[]; numberOfReplies: number };

export const ViewRepliesButton = ({ uniqueReplierAvatars, numberOfReplies, ...pill }: RepliesProps) => (
  <Pill {...pill} className="mt-1 gap-2 self-start bg-transparent px-0">
    <View className="flex-row">
      {uniqueReplierAvatars.map(({ id, avatar }, index) => (
        <View key={id} className={cn(index > 0 && '-ml-2')}>
          <ActivityFeedAvatar uri={avatar} size={20} />
        </View>
      ))}
    </View>
    <Text className={cn('font-sans-medium text-sm', ActivityFeedColors.getSecondaryTextClassName(pill.lightMode))}>
      {describeReplies(numberOfReplies)}
    </Text>
  </Pill>
);

function describeReplies(count: number) {
  if (count === 1) return 'View 1 reply';
  return count >= GETSTREAM_RECENT_REACTIONS_LIMIT ? 'View 5+ replies' : `View ${count} replies`;
}
