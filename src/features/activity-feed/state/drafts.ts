import { createStore } from '@/domain/store';

type Field = { eventId: string; viewerId?: string; threadId?: string };

/** One text for each field, by who writes in it. It outlives the screen: many send and leave at once. */
const texts = createStore<Record<string, string>>({});
const keyOf = ({ eventId, viewerId, threadId }: Field) => [eventId, viewerId, threadId].join(' ');

export const subscribeToDrafts = texts.subscribe;
export const readDraft = (field: Field) => texts.get()[keyOf(field)] ?? '';
export const writeDraft = (field: Field, text: string) => texts.set({ ...texts.get(), [keyOf(field)]: text });

/** For a reply whose post is gone. It goes on as a comment, unless one was begun there. */
export function moveReplyToFeed(reply: Field) {
  const feed = { ...reply, threadId: undefined };
  writeDraft(feed, readDraft(feed) || readDraft(reply));
  writeDraft(reply, '');
}
