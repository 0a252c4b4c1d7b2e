import type { EmojiReactionSummary, FeedItem } from '../FeedItem';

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
