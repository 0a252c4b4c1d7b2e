import { useRecyclingState } from '@shopify/flash-list';
import { View } from 'react-native';
import type { EmojiReactionSummary, FeedItem, OrganizerInfo } from '../FeedItem';
import { buildReplyAvatars } from '../model/display';
import { countReactions, mapAndSortEmojiReactions } from '../model/reactions';
import {
  ActivityFeedEmojiReactionButton,
  AddReactionButton,
  ReplyButton,
  ShowLessButton,
  ShowMoreButton,
  ViewRepliesButton,
} from './buttons';

type Gesture = (item: FeedItem) => void;

/** What the screen makes of the gestures on a post or a reply. */
export interface ItemGestures {
  onViewRepliesPressed: Gesture;
  onNewReplyPressed: Gesture;
  onNewEmojiReactionPressed: Gesture;
  onEmojiReactionPressed: (item: FeedItem, reaction: EmojiReactionSummary) => void;
  onLoadMoreEmojiReactionsPressed: Gesture;
  openEmojiReactorsBottomSheet: Gesture;
  openCommentOptionsBottomSheet: Gesture;
  handleProfilePress: Gesture;
}

const COLLAPSED_CHIPS = 5;

export interface ItemLook {
  lightMode: boolean;
  organizerInfo?: OrganizerInfo;
  canInteract: boolean;
  /** A thread shows the replies themselves, and its composer already answers. */
  isThread?: boolean;
}

type Props = ItemLook & { item: FeedItem; gestures: ItemGestures };

export function ActivityItemFooter({ item, gestures, lightMode, organizerInfo, canInteract, isThread }: Props) {
  const [wish, setWish] = useRecyclingState<'collapsed' | 'waiting' | 'expanded'>('collapsed', [item.id]);
  const chips = mapAndSortEmojiReactions(item.reactions);
  const total = countReactions(chips);
  const hasAll = item.hasLoadedAllEmojiReactions || chips.length > COLLAPSED_CHIPS;
  const isLoading = !!item.isLoadingMoreEmojiReactions;
  if (wish === 'waiting' && hasAll && !isLoading) setWish('expanded', true);
  const isExpanded = wish === 'expanded';
  const replies = isThread ? [] : (item.replies ?? []);

  const showMore = () => {
    setWish(hasAll ? 'expanded' : 'waiting');
    if (!hasAll) gestures.onLoadMoreEmojiReactionsPressed(item);
  };

  return (
    <>
      {(canInteract || total > 0) && (
        <View className="mt-1 flex-row flex-wrap gap-2">
          {(isExpanded ? chips : chips.slice(0, COLLAPSED_CHIPS)).map((chip) => (
            <ActivityFeedEmojiReactionButton
              key={chip.slug}
              emojiData={chip}
              isActive={chip.userHasReacted}
              lightMode={lightMode}
              onPress={() => gestures.onEmojiReactionPressed(item, chip)}
              onLongPress={() => gestures.openEmojiReactorsBottomSheet(item)}
            />
          ))}
          {!isExpanded && (total > COLLAPSED_CHIPS || (total === COLLAPSED_CHIPS && !hasAll)) && (
            <ShowMoreButton isLoading={isLoading} lightMode={lightMode} onPress={showMore} />
          )}
          {isExpanded && total > COLLAPSED_CHIPS && (
            <ShowLessButton lightMode={lightMode} onPress={() => setWish('collapsed')} />
          )}
          {canInteract && (
            <AddReactionButton lightMode={lightMode} onPress={() => gestures.onNewEmojiReactionPressed(item)} />
          )}
          {canInteract && !isThread && (
            <ReplyButton lightMode={lightMode} onPress={() => gestures.onNewReplyPressed(item)} />
          )}
        </View>
      )}
      {replies.length > 0 && (
        <ViewRepliesButton
          uniqueReplierAvatars={buildReplyAvatars(replies, organizerInfo)}
          numberOfReplies={replies.length}
          lightMode={lightMode}
          onPress={() => gestures.onViewRepliesPressed(item)}
        />
      )}
    </>
  );
}
