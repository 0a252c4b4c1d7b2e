import { alert } from '@/platform/dialogs/alert';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { type EmojiChoice, type FeedItem, isReplyFeedItem } from '../FeedItem';
import type { Feed } from '../state/createFeed';
import { type FeedViewer, trackedFacts } from './feedViewer';

const QUESTIONS = {
  Report: {
    comment: ['Report Comment', 'Are you sure you want to report this comment? Our moderation team will review it.'],
    reply: ['Report Reply', 'Are you sure you want to report this reply? Our moderation team will review it.'],
  },
  Delete: {
    comment: ['Delete Comment', 'Are you sure you want to delete this comment? This action cannot be undone.'],
    reply: ['Delete Reply', 'Are you sure you want to delete this reply? This action cannot be undone.'],
  },
};

function confirm(action: keyof typeof QUESTIONS, item: FeedItem, onPress: () => void) {
  const [title, message] = QUESTIONS[action][isReplyFeedItem(item) ? 'reply' : 'comment'];
  alert(
    title,
    message,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: action, style: 'destructive', onPress },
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
    handleCommentSubmit: async (text: string, onPageLoaded: () => void) =>
      trackSent(await feed.addComment(text, onPageLoaded), text, false),

    handleReplySubmit: async (activityId: string, text: string, onRepliesLoaded: () => void) =>
      trackSent(await feed.addReply(activityId, text, onRepliesLoaded), text, true),

    handleAddEmojiReaction: (item: FeedItem, emoji: EmojiChoice) =>
      feed.addReaction(item, emoji, () => track.trackActivityFeedReactionAdded(ofReaction(item, emoji))),

    handleRemoveEmojiReaction: (item: FeedItem, emoji: EmojiChoice) =>
      feed.removeReaction(item, emoji, () => track.trackActivityFeedReactionRemoved(ofReaction(item, emoji))),

    handleReport: (item: FeedItem) =>
      confirm('Report', item, () => {
        void feed.reportActivity(item);
        void track.trackActivityFeedCommentReported({ params: facts });
      }),

    handleDeleteActivity: (item: FeedItem) =>
      confirm('Delete', item, () => {
        void (isReplyFeedItem(item) ? feed.deleteCommentReply(item) : feed.deleteActivity(item));
        const isOwnComment = item.author.id === viewer.currentAccountId;
        void track.trackActivityFeedCommentDeleted({ params: { ...facts, isOwnComment } });
      }),
  };
}
