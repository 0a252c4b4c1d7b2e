import { explainFailure, getErrorCode, SenderHasLeft } from '@/services/api/errors';
import { captureException } from '@/services/telemetry/sentry';
import { haptic } from '@/ui/foundation/press/haptics';
import { type FeedItem, getActivityOrReplyIdFromFeedItem as idOf, isReplyFeedItem } from '../FeedItem';
import type { Details } from './details';
import type { FeedStore } from './feedStore';
import { PAGE_SIZE, type Pages } from './pages';

type Words = [title: string, subtitle: string];

const FAILURES = {
  addEventComment: {
    refused: ['Access Required', 'You need to be an attendee to comment on this event'],
    failed: (reason) => ['Comment Failed', `Failed to add comment: ${reason}`],
  },
  addCommentReply: {
    refused: ['Access Required', 'You need to be an attendee to reply'],
    failed: (reason) => ['Reply Failed', `Failed to add reply: ${reason}`],
  },
  deleteActivity: {
    refused: ['Permission Denied', 'You can only delete your own activities or be an organizer'],
    failed: (reason) => ['Failed to delete activity', reason],
  },
  deleteReply: {
    refused: ['Permission Denied', 'You are not authorized to delete this reply'],
    failed: (reason) => ['Failed to delete reply', reason],
  },
  report: {
    refused: ['Permission Denied', 'You need to be authenticated to report content'],
    failed: () => ['Failed to report comment', 'Unable to report this comment at this time. Please try again later.'],
  },
} satisfies Record<string, { refused: Words; failed: (reason: string) => Words }>;

/** Comments, replies, deletions and reports. Each tells of its own failure. */
export function createWriting(store: FeedStore, details: Details, pages: Pages) {
  const { eventId, call } = store;

  async function isAccepted(write: keyof typeof FAILURES, request: Promise<unknown>) {
    try {
      await request;
    } catch (error) {
      if (error instanceof SenderHasLeft) return false;
      const { refused, failed } = FAILURES[write];
      const [title, subtitle] = getErrorCode(error) === 'FORBIDDEN' ? refused : failed(explainFailure(error));
      store.showToast({ type: 'error', title, subtitle });
      return false;
    }
    haptic('success');
    return true;
  }

  async function addComment(text: string, onPageLoaded?: () => void) {
    const isAdded = await isAccepted('addEventComment', call('addEventComment', { eventId, text }));
    void pages.loadNewest(isAdded ? PAGE_SIZE : undefined).then(isAdded ? onPageLoaded : undefined);
    return isAdded;
  }

  async function addReply(activityId: string, text: string, onRepliesLoaded?: () => void) {
    const isAdded = await isAccepted('addCommentReply', call('addCommentReply', { eventId, activityId, text }));
    void details.loadMoreReplies(activityId, true, isAdded ? onRepliesLoaded : undefined);
    return isAdded;
  }

  async function deleteAtOnce(id: string, write: keyof typeof FAILURES, request: Promise<unknown>) {
    store.deletedIds.add(id);
    store.set();
    haptic('medium');
    if (await isAccepted(write, request)) return;
    store.deletedIds.delete(id);
    store.set();
    await pages.loadNewest();
  }

  async function deleteActivity(item: FeedItem) {
    const activityId = idOf(item);
    if (activityId === store.held().threadId) pages.closeThread();
    await deleteAtOnce(activityId, 'deleteActivity', call('deleteActivity', { eventId, activityId }));
  }

  async function deleteCommentReply(reply: FeedItem) {
    const reactionId = idOf(reply);
    if (!store.find(reactionId)) return store.showToast({ type: 'error', title: 'Error', subtitle: 'Reply not found' });
    await deleteAtOnce(reactionId, 'deleteReply', call('deleteCommentReply', { eventId, reactionId }));
  }

  async function reportActivity(item: FeedItem) {
    haptic('medium');
    const reported = { activityId: idOf(item), creatorId: item.author.id, contentText: item.body };
    const request = call('reportActivity', { eventId, ...reported, isReply: isReplyFeedItem(item) });
    request.catch((error) =>
      captureException(error, {
        tags: { feature: 'activity-feed', action: 'report-comment' },
        extra: { errorMessage: error.message, errorData: error.data },
      }),
    );
    await isAccepted('report', request);
  }

  return { addComment, addReply, deleteActivity, deleteCommentReply, reportActivity };
}
