import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { useNow } from '@/platform/device/useNow';
import { timeOnPlatformFormatter } from '@/shell/text/timeOnPlatform';
import { Instagram } from '@/ui/foundation/icons/brandGlyphs';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { ActivityFeedAvatar } from '../ActivityFeedAvatar';
import type { ReactorUser } from '../FeedItem';
import { TextPill } from '../list/buttons';

interface Props {
  userData: ReactorUser;
  currentAccountId?: string;
  lightMode: boolean;
  onInstagramIconPressed: (username: string) => void;
  onFollowButtonPressed: () => void;
  onProfilePressed: () => void;
}

export function ReactionUserRow({ userData, currentAccountId, lightMode, ...presses }: Props) {
  const { accountId, name, avi, instagramUsername, numberOfEventsAttended: count, createdAt, isFollowing } = userData;
  const now = useNow();
  const textClassName = ActivityFeedColors.getTextColorClassName(lightMode);
  const events = count > 0 ? `${count} ${pluralize('event', count)}` : '';
  const follow = isFollowing ? 'Following' : 'Follow';

  return (
    <View className="h-14 flex-row items-center gap-3">
      {/* The row holds buttons, so it is none for screen readers: its name is the link. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={presses.onProfilePressed}
        className="flex-1 flex-row items-center gap-3 active:opacity-70"
      >
        <ActivityFeedAvatar uri={avi} size={56} />
        <View className="flex-1">
          <View className="flex-row items-center gap-2">
            <Pressable role="link" onPress={presses.onProfilePressed} className="shrink">
              <Text numberOfLines={1} className={cn('font-sans-medium', textClassName)}>
                {name}
              </Text>
            </Pressable>
            {!!instagramUsername && (
              <Pressable
                role="link"
                aria-label={`${name} on Instagram`}
                onPress={() => presses.onInstagramIconPressed(instagramUsername)}
              >
                <Icon as={Instagram} size={16} className={textClassName} />
              </Pressable>
            )}
          </View>
          <Text
            numberOfLines={2}
            className={cn('text-sm leading-4', ActivityFeedColors.getSecondaryTextClassName(lightMode))}
          >
            {`${events} · ${timeOnPlatformFormatter(createdAt, now)}`}
          </Text>
        </View>
      </Pressable>
      <TextPill
        text={follow}
        aria-label={`${follow} ${name}`}
        lightMode={lightMode}
        disabled={accountId === currentAccountId}
        onPress={presses.onFollowButtonPressed}
      />
    </View>
  );
}
