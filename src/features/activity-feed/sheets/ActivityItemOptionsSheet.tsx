import { Flag, Reply, Trash2 } from 'lucide-react-native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import type { FeedItem } from '../FeedItem';
import { ActivityFeedBottomSheet, type FeedSheetProps } from './ActivityFeedBottomSheet';

interface Props extends FeedSheetProps {
  activity: FeedItem;
  isOrganizer: boolean;
  isOwnComment: boolean;
  showReplyOption: boolean;
  onReport: (item: FeedItem) => void;
  onDelete: (item: FeedItem) => void;
  onReply: (item: FeedItem) => void;
}

export function ActivityItemOptionsSheet(props: Props) {
  const { activity, isOrganizer, isOwnComment, isOpen, onClose, lightMode } = props;
  const { bottom } = useSafeAreaInsets();
  const textClassName = ActivityFeedColors.getTextColorClassName(lightMode);
  const actions = [
    { label: 'Report', icon: Flag, run: props.onReport, show: !isOwnComment && !activity.isByOrganizer },
    { label: 'Delete', icon: Trash2, run: props.onDelete, show: isOrganizer || isOwnComment },
    { label: 'Reply', icon: Reply, run: props.onReply, show: props.showReplyOption },
  ].filter(({ show }) => show);

  return (
    <ActivityFeedBottomSheet
      {...{ isOpen, onClose, lightMode }}
      snapPoints={[bottom + 30 + 60 * Math.max(actions.length, 1)]}
    >
      <View className="mx-4 overflow-hidden rounded-xl">
        {actions.map(({ label, icon, run }, index) => (
          <Pressable
            key={label}
            role="button"
            onPress={() => {
              run(activity);
              onClose();
            }}
            className={cn(
              'h-13 flex-row items-center gap-3 px-4 active:opacity-70',
              index < actions.length - 1 && 'border-b',
              ActivityFeedColors.getOptionsBottomSheetBackgroundColorClassName(lightMode),
              ActivityFeedColors.getOptionsBottomSheetBorderColorClassName(lightMode),
            )}
          >
            <Icon as={icon} size={20} className={textClassName} />
            <Text className={textClassName}>{label}</Text>
          </Pressable>
        ))}
        {actions.length === 0 && (
          <Text className={cn('py-3 text-center', textClassName)}>No actions available for this comment</Text>
        )}
      </View>
    </ActivityFeedBottomSheet>
  );
}
