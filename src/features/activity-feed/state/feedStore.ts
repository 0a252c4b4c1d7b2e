import { createStore } from '@/domain/store';
import type { ToastOptions } from '@/ui/foundation/overlays/Toast';
import { type EmojiChoice, type FeedItem, getActivityOrReplyIdFromFeedItem as idOf } from '../FeedItem';
import { OPTIMISTIC_REACTION_ID, ownReactionId, withOwnReaction } from '../model/reactions';
import type { CallStream } from './streamCalls';

/** The viewer's dealings with one emoji on one item. */
export interface OwnReaction {
  choice: EmojiChoice;
  /** The reaction's id, as the server last confirmed it. */
  id?: string;
  /** Answers that left before this moment know nothing of it. Endless while a request is under way. */
  settledAt: number;
  /** The last tap, until the server agrees. */
  wish?: { isOn: boolean; onSuccess?: () => void };
}

interface Held {
  /** The server's posts, the newest first. Taps and deletions are laid over them, so a failure undoes nothing. */
  items: FeedItem[];
  threadId?: string;
  /** The open thread's item, once newer posts have pushed it out of `items`. */
  pushedOut?: FeedItem;
  nextCursor?: string;
  hasToken: boolean;
  /** Token and page requests under way. */
  requests: number;
  error?: unknown;
}

export type FeedStore = ReturnType<typeof createFeedStore>;
export type FeedSurroundings = {
  eventId: string;
  viewerId?: string;
  call: CallStream;
  showToast: (toast: ToastOptions) => void;
};

/** What one screen knows of a feed, and what it shows of that. */
export function createFeedStore(surroundings: FeedSurroundings) {
  let held: Held = { items: [], hasToken: false, requests: 0 };
  let clock = 0;
  /** The viewer's reactions, by item and then by the emoji's slug. */
  const ownReactions = new Map<string, Map<string, OwnReaction>>();
  /** Ids are never used again, so an answer that still has one of these is out of date. */
  const deletedIds = new Set<string>();

  /** An item that nothing is laid over stays the same object, so its row isn't drawn again. */
  function asShown(item: FeedItem): FeedItem {
    let { reactions } = item;
    for (const { choice, wish } of ownReactions.get(idOf(item))?.values() ?? []) {
      if (!wish) continue;
      const id = ownReactionId(reactions, choice.slug) ?? OPTIMISTIC_REACTION_ID;
      reactions = withOwnReaction(reactions, choice, wish.isOn ? id : undefined);
    }
    const replies = item.replies && allAsShown(item.replies);
    return reactions === item.reactions && replies === item.replies ? item : { ...item, reactions, replies };
  }

  const allAsShown = (items: FeedItem[]) =>
    sameOr(items, items.filter((item) => !deletedIds.has(idOf(item))).map(asShown));

  const posts = () => (held.pushedOut ? [...held.items, held.pushedOut] : held.items);

  const progress = () => ({ isLoading: held.requests > 0, error: held.error });

  function describe() {
    const { items, threadId, nextCursor, hasToken } = held;
    const [threadItem] = allAsShown(posts().filter((post) => idOf(post) === threadId));
    return {
      activities: allAsShown(items),
      threadItem: threadItem as FeedItem | undefined,
      hasMore: !!nextCursor,
      canAddComment: hasToken,
      ...progress(),
    };
  }

  const snapshot = createStore(describe());

  function set(changes: Partial<Held> = {}) {
    held = { ...held, ...changes };
    snapshot.set(describe());
  }

  /** Keeps `activities` as it is: the list takes a new array for new rows, and would ask for a failed page without end. */
  function count(change: 1 | -1, outcome?: Pick<Held, 'error'>) {
    held = { ...held, ...outcome, requests: held.requests + change };
    snapshot.set({ ...snapshot.get(), ...progress() });
  }

  return {
    ...surroundings,
    ownReactions,
    deletedIds,
    held: () => held,
    /** Numbers a request as it leaves, or a change as it is confirmed. */
    tick: () => ++clock,
    set,
    count,
    holdsPost: (id: string) => posts().some((post) => idOf(post) === id),
    closeThread: () => set({ threadId: undefined, pushedOut: undefined }),
    find: (id: string) =>
      posts()
        .flatMap((post) => [post, ...(post.replies ?? [])])
        .find((item) => idOf(item) === id),
    /** Changes a post or a reply, wherever it is held. */
    change(id: string, changes: (item: FeedItem) => Partial<FeedItem>) {
      const visit = (item: FeedItem): FeedItem => {
        if (idOf(item) === id) return { ...item, ...changes(item) };
        const replies = item.replies && sameOr(item.replies, item.replies.map(visit));
        return replies === item.replies ? item : { ...item, replies };
      };
      set({ items: held.items.map(visit), pushedOut: held.pushedOut && visit(held.pushedOut) });
    },
    getSnapshot: snapshot.get,
    subscribe: snapshot.subscribe,
  };
}

const sameOr = <Entry>(before: Entry[], after: Entry[]) =>
  before.length === after.length && before.every((entry, index) => entry === after[index]) ? before : after;
