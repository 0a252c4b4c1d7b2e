/*
 * Keeps the reactions and replies of the feed's items right while pages, full loads and taps cross
 * on the network. Each load takes a number from `store.tick()` before it leaves, and its answer is
 * judged by that number, not by when it arrives. `mergePost` sets a fresh post against the held
 * copy and settles for each list which of the two stays. Where a page's short list can't replace a
 * full one, the held list stays and a full load is started, whose answer passes the same check.
 */
import { getErrorCode } from '@/services/api/errors';
import { type FeedItem, type FeedReaction, getActivityOrReplyIdFromFeedItem as idOf } from '../FeedItem';
import { mapStreamCommentReplies } from '../model/mapToFeedItem';
import { aggregateEmojiReactions, withOwnReaction } from '../model/reactions';
import { GETSTREAM_RECENT_REACTIONS_LIMIT } from '../model/streamRecords';
import { moveReplyToFeed } from './drafts';
import type { FeedStore } from './feedStore';

export type Details = ReturnType<typeof createDetails>;

/** The reactions and replies of the items: loads the full lists, and decides what a new copy of an item may replace. */
export function createDetails(store: FeedStore) {
  const { eventId, viewerId, call } = store;
  const readAt = new Map<string, number>();
  /** The items of which somebody wanted all reactions. */
  const opened = new Set<string>();

  /** Answers overtake each other. For each list of each item, the one that left last counts. */
  function isLatest(list: 'reactions' | 'replies', id: string, leftAt: number) {
    // Once a load that left at 6 is applied, a page that left at 4 is refused. A yes also records
    // the number, so ask only when the answer will be used.
    if (leftAt < (readAt.get(`${list} ${id}`) ?? 0)) return false;
    readAt.set(`${list} ${id}`, leftAt);
    return true;
  }

  function keepLaterTaps(id: string, groups: FeedReaction[], leftAt: number) {
    // An answer that left at 5 can't know of a tap settled at 8, so the tap is laid over it again.
    // With a request under way `settledAt` is endless, and the last confirmed state wins. Without
    // an id, that means no reaction.
    const later = [...(store.ownReactions.get(id)?.values() ?? [])].filter(({ settledAt }) => settledAt > leftAt);
    return later.reduce((kept, own) => withOwnReaction(kept, own.choice, own.id), groups);
  }

  /** Loads that a merge asks for start once its result is in the store. */
  const afterwards = (load: () => unknown) => void Promise.resolve().then(load);

  function mergeReactions(fresh: FeedItem, held: FeedItem | undefined, leftAt: number, wantsAll: boolean) {
    const id = idOf(fresh);
    const needsAll = !fresh.hasLoadedAllEmojiReactions && (wantsAll || opened.has(id));
    if (needsAll) afterwards(() => loadMoreEmojiReactions(id, !!fresh.isReply));
    // The order matters: when a full list is kept, `isLatest` isn't asked and the page's number
    // isn't recorded. Otherwise a full load that left before the page would be refused when it
    // arrives. `mergePost` does the same for replies.
    const keepsHeld = (needsAll && held?.hasLoadedAllEmojiReactions) || !isLatest('reactions', id, leftAt);
    const kept = held && keepsHeld ? held : undefined;
    return {
      reactions: kept?.reactions ?? keepLaterTaps(id, fresh.reactions, leftAt),
      hasLoadedAllEmojiReactions: (kept ?? fresh).hasLoadedAllEmojiReactions,
      isLoadingMoreEmojiReactions: held?.isLoadingMoreEmojiReactions,
    };
  }

  const mergeReplies = (fresh: FeedItem[], held: FeedItem[] = [], leftAt: number, withReactions: boolean) =>
    fresh.map((reply) => {
      const heldReply = held.find(({ id }) => id === reply.id);
      return { ...reply, ...mergeReactions(reply, heldReply, leftAt, withReactions) };
    });

  /** A page carries only the latest few of each list. A full list that is held stays, and is loaded again. */
  function mergePost(fresh: FeedItem, held: FeedItem | undefined, leftAt: number): FeedItem {
    const id = idOf(fresh);
    const { replies = [] } = fresh;
    const wantsAll = held && (held.hasLoadedAllReplies || store.held().threadId === id);
    // A list below the limit came whole with the page, so it can replace a full one without
    // another load.
    const needsAll = wantsAll && replies.length >= GETSTREAM_RECENT_REACTIONS_LIMIT;
    if (needsAll) afterwards(() => loadMoreReplies(id, true));
    const keepsReplies = held && (needsAll || !fresh.replies || !isLatest('replies', id, leftAt));
    return {
      ...fresh,
      ...mergeReactions(fresh, held, leftAt, false),
      replies: keepsReplies ? held.replies : mergeReplies(replies, held?.replies, leftAt, false),
      hasLoadedAllReplies: held?.hasLoadedAllReplies,
      isLoadingMoreReplies: held?.isLoadingMoreReplies,
    };
  }

  async function fetchReactions(id: string, isReply: boolean) {
    const { latest_reactions, own_reactions } = await (isReply
      ? call('getChildReactions', { eventId, reactionId: id })
      : call('getActivityReactions', { eventId, activityId: id }));
    return aggregateEmojiReactions(latest_reactions?.emoji ?? [], own_reactions?.emoji ?? [], { activityId: id });
  }

  async function loadMoreEmojiReactions(id: string, isReply: boolean) {
    const leftAt = store.tick();
    // Stays set even if this load fails, so the next merge asks again.
    opened.add(id);
    store.change(id, () => ({ isLoadingMoreEmojiReactions: true }));
    const groups = await fetchReactions(id, isReply).catch(() => undefined);
    // After a failure or an overtaken answer this is undefined or false, which spreads to nothing,
    // so only the loading flag changes.
    const loaded = groups &&
      isLatest('reactions', id, leftAt) && {
        reactions: keepLaterTaps(id, groups, leftAt),
        hasLoadedAllEmojiReactions: true,
      };
    store.change(id, () => ({ ...loaded, isLoadingMoreEmojiReactions: false }));
  }

  async function loadMoreReplies(activityId: string, withReactions = false, onLoaded?: () => void) {
    const leftAt = store.tick();
    store.change(activityId, () => ({ isLoadingMoreReplies: true }));
    try {
      const { latest_reactions } = await call('getActivityReplies', { eventId, activityId });
      const fresh = mapStreamCommentReplies({ latestReactions: latest_reactions, eventId });
      store.change(activityId, ({ replies }) => ({
        ...(isLatest('replies', activityId, leftAt) && {
          replies: mergeReplies(fresh, replies, leftAt, withReactions),
          hasLoadedAllReplies: true,
        }),
        isLoadingMoreReplies: false,
      }));
      onLoaded?.();
    } catch (error) {
      if (getErrorCode(error) === 'NOT_FOUND') {
        // Marked as deleted, the post stays hidden even if a late page still has it. The unsent
        // reply moves to the feed's own field, and a viewer who is still in the thread is told.
        store.deletedIds.add(activityId);
        moveReplyToFeed({ eventId, viewerId, threadId: activityId });
        if (store.held().threadId === activityId) {
          store.closeThread();
          store.showToast({ type: 'info', title: 'That comment is no longer there.' });
        }
      } else console.warn('Failed to load more replies:', error);
      store.change(activityId, () => ({ isLoadingMoreReplies: false }));
    }
  }

  return { mergePost, fetchReactions, loadMoreEmojiReactions, loadMoreReplies };
}
