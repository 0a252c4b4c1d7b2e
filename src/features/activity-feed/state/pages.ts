import { isRefusal } from '@/services/api/errors';
import { captureException } from '@/services/telemetry/sentry';
import { type FeedItem, getActivityOrReplyIdFromFeedItem as idOf } from '../FeedItem';
import { transformStreamActivities } from '../model/mapToFeedItem';
import { parseStreamCursor } from '../model/streamRecords';
import type { Details } from './details';
import type { FeedStore } from './feedStore';

export const PAGE_SIZE = 25;

export type Pages = ReturnType<typeof createPages>;

/** The token, the pages that follow it, and the thread that is open on one of their items. */
export function createPages(store: FeedStore, details: Details) {
  const { eventId, call, closeThread } = store;
  const reported = new Set<string>();
  let newestAppliedAt = 0;

  /** Counts a request while it is under way, and tells whether an answer came. */
  async function counted<Answer>(request: Promise<Answer>, onAnswer: (answer: Answer) => void) {
    store.count(1);
    try {
      onAnswer(await request);
      store.count(-1, { error: undefined });
      return true;
    } catch (error) {
      store.count(-1, { error });
      return false;
    }
  }

  async function requestToken() {
    if (store.held().hasToken || store.held().requests > 0) return;
    if (await counted(call('getToken', {}), () => store.set({ hasToken: true }))) return;
    const { error } = store.held();
    if (!isRefusal(error)) console.warn('Failed to initialize stream token:', error);
  }

  function reportOnce(error: Error) {
    if (!reported.has(error.message)) captureException(error, { tags: { feature: 'activity-feed' } });
    reported.add(error.message);
  }

  function applyPage(records: unknown[], nextCursor: string | undefined, leftAt: number, isOlder: boolean) {
    const { items: before, pushedOut, threadId } = store.held();
    const held = new Map([...before, ...(pushedOut ? [pushedOut] : [])].map((item) => [item.id, item]));
    const page = transformStreamActivities(records, eventId, reportOnce).map((item) =>
      details.mergePost(item, held.get(item.id), leftAt),
    );
    const inPage = new Set(page.map(({ id }) => id));
    const items = isOlder ? [...before.filter(({ id }) => !inPage.has(id)), ...page] : page;
    const thread = [...held.values()].find((item) => idOf(item) === threadId);
    const isPushedOut = !items.some(({ id }) => id === thread?.id);
    store.set({ items, nextCursor, pushedOut: isPushedOut ? thread : undefined });

    if (!threadId) return;
    // A link's item is sought on the first page only.
    if (!store.holdsPost(threadId)) closeThread();
    // One that has just come, or that was pushed out and so is on no page, has its replies asked for.
    else if (!thread || isPushedOut) void details.loadMoreReplies(threadId, true);
  }

  async function loadNewest(limit = Math.max(PAGE_SIZE, store.held().items.length)) {
    const leftAt = store.tick();
    await counted(call('getEventFeed', { eventId, limit, withReactions: true }), (page) => {
      if (leftAt < newestAppliedAt) return;
      newestAppliedAt = leftAt;
      applyPage(page.results ?? [], page.next, leftAt, false);
    });
  }

  async function loadMoreActivities() {
    const { nextCursor, requests } = store.held();
    const next = parseStreamCursor(nextCursor);
    if (!next || requests > 0) return;
    const leftAt = store.tick();
    const request = call('getEventFeed', { eventId, limit: PAGE_SIZE, next, withReactions: true });
    await counted(request, (page) => {
      // A newest page may have cut the list elsewhere meanwhile, where this older page would leave a gap.
      if (store.held().nextCursor === nextCursor) applyPage(page.results ?? [], page.next, leftAt, true);
    });
  }

  async function refreshActivities() {
    if (!store.held().hasToken) return requestToken();
    if (store.held().requests === 0) await loadNewest();
  }

  /** With its post, which newer ones may have pushed out since it was pressed. */
  function openThread(threadId: string, post?: FeedItem) {
    store.set({ threadId, pushedOut: undefined });
    if (!store.holdsPost(threadId)) store.set({ pushedOut: post });
    if (store.holdsPost(threadId)) void details.loadMoreReplies(threadId, true);
  }

  return { requestToken, loadNewest, loadMoreActivities, refreshActivities, openThread, closeThread };
}
