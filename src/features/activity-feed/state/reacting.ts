import { explainFailure, getErrorCode } from '@/services/api/errors';
import { haptic } from '@/ui/foundation/press/haptics';
import {
  type EmojiChoice,
  type FeedItem,
  getActivityOrReplyIdFromFeedItem as idOf,
  isReplyFeedItem,
} from '../FeedItem';
import { ownReactionId, withOwnReaction } from '../model/reactions';
import type { Details } from './details';
import type { FeedStore, OwnReaction } from './feedStore';
import type { Pages } from './pages';

/** Of other failures the chip alone tells, which goes back. */
function whyRefused(error: unknown) {
  const code = getErrorCode(error);
  if (code === 'FORBIDDEN') return 'You need to be an attendee to react';
  // The feed has been closed.
  return code === 'CONFLICT' ? explainFailure(error) : undefined;
}

/** Taps show at once. For each item and emoji one request runs at a time, until the server has the last tap. */
export function createReacting(store: FeedStore, details: Details, pages: Pages) {
  const { eventId, call } = store;

  /** `add` and `remove` resolve to the id that the viewer's reaction has afterwards. */
  async function add(id: string, isReply: boolean, emoji: EmojiChoice) {
    const added = await (isReply
      ? call('addChildReaction', { eventId, reactionId: id, emoji })
      : call('addReaction', { eventId, activityId: id, emoji }));
    return added.id;
  }

  async function remove(reactionId: string, isReply: boolean) {
    await call(isReply ? 'removeChildReaction' : 'removeReaction', { eventId, reactionId });
    return undefined;
  }

  async function sendLastTap(id: string, isReply: boolean, own: OwnReaction) {
    const { choice } = own;
    let isSure = true;

    while (own.wish && (!isSure || own.wish.isOn !== !!own.id)) {
      const { wish } = own;
      try {
        if (isSure) {
          own.id = await (own.id ? remove(own.id, isReply) : add(id, isReply, choice));
          wish.onSuccess?.();
        } else own.id = ownReactionId(await details.fetchReactions(id, isReply), choice.slug);
        isSure = true;
        store.change(id, ({ reactions }) => ({ reactions: withOwnReaction(reactions, choice, own.id) }));
      } catch (error) {
        const subtitle = whyRefused(error);
        if (wish.isOn && subtitle) store.showToast({ type: 'error', title: 'Access Required', subtitle });
        // Perhaps only the answer was lost: a later tap first has to learn what the server has.
        isSure = false;
        if (own.wish === wish) break;
      }
    }

    own.wish = undefined;
    own.settledAt = store.tick();
    store.set();
    if (!isSure) await pages.loadNewest();
  }

  function react(isOn: boolean, item: FeedItem, { emoji, name, slug }: EmojiChoice, onSuccess?: () => void) {
    const id = idOf(item);
    const ofItem = store.ownReactions.get(id) ?? new Map<string, OwnReaction>();
    const running = ofItem.get(slug)?.wish ? ofItem.get(slug) : undefined;
    const own: OwnReaction = running ?? {
      choice: { emoji, name, slug },
      id: ownReactionId((store.find(id) ?? item).reactions, slug),
      settledAt: Infinity,
    };
    if ((own.wish?.isOn ?? !!own.id) === isOn) return;

    own.wish = { isOn, onSuccess };
    store.ownReactions.set(id, ofItem.set(slug, own));
    store.set();
    haptic(isOn ? 'success' : 'light');
    if (!running) void sendLastTap(id, isReplyFeedItem(item), own);
  }

  return {
    addReaction: (item: FeedItem, emoji: EmojiChoice, onSuccess?: () => void) => react(true, item, emoji, onSuccess),
    removeReaction: (item: FeedItem, emoji: EmojiChoice, onSuccess?: () => void) =>
      react(false, item, emoji, onSuccess),
  };
}
