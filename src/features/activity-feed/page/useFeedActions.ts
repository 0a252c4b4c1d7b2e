import { alert } from '@/platform/views/alert';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import type { EmojiChoice, FeedItem } from '../FeedItem';
import { isReplyFeedItem } from '../model/display';
import type { Feed } from '../state/createFeed';
import { type FeedViewer, trackedFacts } from './feedViewer';

function confirm(verb: 'Report' | 'Delete', item: FeedItem, consequence: string, onPress: () => void) {
  const noun = isReplyFeedItem(item) ? 'Reply' : 'Comment';
  alert(
    `${verb} ${noun}`,
    `Are you sure you want to ${verb.toLowerCase()} this ${noun.toLowerCase()}? ${consequence}`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: verb, style: 'destructive', onPress },
    ],
    { cancelable: true },
  );
}

/** The feed's writes as the viewer makes them: confirmed where they can't be taken back, and told to analytics. */
export function useFeedActions(feed: Feed, viewer: FeedViewer) {
  const track = useTrackRudderStackEvent();
  const facts = trackedFacts(viewer);

  const ofReaction = (item: FeedItem, { name }: EmojiChoice) => ({
    params: {
      ...facts,
      emojiName: name,
      isReply: isReplyFeedItem(item),
      totalReactionsOnActivity: item.reactions.length,
    },
  });

  const trackSent = (isSent: boolean, text: string, isReply: boolean) => {
    if (isSent) void track.trackActivityFeedCommentAdded({ params: { ...facts, commentLength: text.length, isReply } });
    return isSent;
  };

  return {
    handleCommentSubmit: async (text: string) => trackSent(await feed.addComment(text), text, false),

    handleReplySubmit: async (activityId: string, text: string, onRepliesLoaded: () => void) =>
      trackSent(await feed.addReply(activityId, text, onRepliesLoaded), text, true),

    handleAddEmojiReaction: (item: FeedItem, emoji: EmojiChoice) =>
      feed.addReaction(item, emoji, () => track.trackActivityFeedReactionAdded(ofReaction(item, emoji))),

    handleRemoveEmojiReaction: (item: FeedItem, emoji: EmojiChoice) =>
      feed.removeReaction(item, emoji, () => track.trackActivityFeedReactionRemoved(ofReaction(item, emoji))),

    handleReport: (item: FeedItem) =>
      confirm('Report', item, 'Our moderation team will review it.', () => {
        void feed.reportActivity(item);
        void track.trackActivityFeedCommentReported({ params: facts });
      }),

    handleDeleteActivity: (item: FeedItem) =>
      confirm('Delete', item, 'This action cannot be undone.', () => {
        void (isReplyFeedItem(item) ? feed.deleteCommentReply(item) : feed.deleteActivity(item));
        const isOwnComment = item.author.id === viewer.currentAccountId;
        void track.trackActivityFeedCommentDeleted({ params: { ...facts, isOwnComment } });
      }),
  };
}
