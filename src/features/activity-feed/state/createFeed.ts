import { createDetails } from './details';
import { createFeedStore, type FeedSurroundings } from './feedStore';
import { createPages } from './pages';
import { createReacting } from './reacting';
import { createWriting } from './writing';

export type Feed = ReturnType<typeof createFeed>;

/** An event's feed and all that can be done with it. It has no timers: nothing happens unless it is asked. */
export function createFeed(surroundings: FeedSurroundings) {
  const store = createFeedStore(surroundings);
  const details = createDetails(store);
  const pages = createPages(store, details);
  return {
    subscribe: store.subscribe,
    getSnapshot: store.getSnapshot,
    loadMoreEmojiReactions: details.loadMoreEmojiReactions,
    loadMoreReplies: details.loadMoreReplies,
    ...pages,
    ...createReacting(store, details, pages),
    ...createWriting(store, details, pages),
  };
}
