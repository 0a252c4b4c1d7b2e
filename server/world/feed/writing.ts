import { newObjectId } from '@/domain';
import { accountIdentifier } from '../accounts/accounts';
import type { Id } from '../ids';
import { now } from '../instants';
import { mailSupport } from '../outbox/outbox';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { knownEmoji } from './emoji';
import { feedOf, postById, type Visit } from './feed';
import type { Message, Post, PostKind } from './records';

export function storePost(world: World, eventId: Id, message: Message, kind: PostKind = { verb: 'comment' }): Post {
  const feed = feedOf(world, eventId);
  feed.lastPosition += 1;
  const post = { ...message, kind, position: feed.lastPosition, replies: [] };
  feed.posts.push(post);
  world.feeds.set(eventId, feed);
  return post;
}

const newMessage = ({ viewer, isOrganizer }: Visit, text: string): Message => ({
  _id: newObjectId(),
  authorId: viewer._id,
  text,
  createdAt: now(),
  isByOrganizer: isOrganizer,
  reactions: [],
});

export const addComment = (visit: Visit, text: string) =>
  storePost(visit.world, visit.event._id, newMessage(visit, text));

export function addReply(visit: Visit, postId: Id, text: string) {
  const reply = newMessage(visit, text);
  postById(visit.feed, postId).replies.push(reply);
  return reply;
}

/** A repeated call gets the same reaction. */
export function addReaction({ viewer }: Visit, { reactions }: Message, character: string) {
  const emoji = knownEmoji(character);
  const earlier = reactions.find(({ accountId, slug }) => accountId === viewer._id && slug === emoji.slug);
  if (earlier) return earlier;
  const reaction = { _id: newObjectId(), accountId: viewer._id, ...emoji };
  reactions.push(reaction);
  return reaction;
}

/** Takes an entry out of whichever list has it. One that is gone already is no error: an answer may have been lost. */
function remove<Entry extends { _id: Id }>(lists: Entry[][], id: Id, demand: (entry: Entry) => void) {
  for (const list of lists) {
    const index = list.findIndex(({ _id }) => _id === id);
    if (index === -1) continue;
    demand(list[index]);
    list.splice(index, 1);
  }
}

export function removeReaction({ viewer }: Visit, messages: Message[], id: Id) {
  const lists = messages.map(({ reactions }) => reactions);
  remove(lists, id, ({ accountId }) => {
    if (accountId !== viewer._id) throw new Refusal('FORBIDDEN', 'You can only take back your own reactions.');
  });
}

function deleteMessage({ viewer, isOrganizer }: Visit, lists: Message[][], id: Id) {
  remove(lists, id, ({ authorId }) => {
    if (authorId === viewer._id || isOrganizer) return;
    throw new Refusal('FORBIDDEN', 'Only its author and the organizer can delete this.');
  });
}

export const deletePost = (visit: Visit, id: Id) => deleteMessage(visit, [visit.feed.posts], id);

export function deleteReply(visit: Visit, id: Id) {
  const threads = visit.feed.posts.map(({ replies }) => replies);
  deleteMessage(visit, threads, id);
}

/** The mail keeps the words as they stood, also when their author deletes them. */
export function report({ world, event, viewer }: Visit, { _id: messageId, authorId, text }: Message) {
  if (world.feedReports.some((made) => made.messageId === messageId && made.reporterId === viewer._id)) return;
  world.feedReports.push({ messageId, reporterId: viewer._id });
  mailSupport(world, {
    subject: `A comment at ${event.name} was reported`,
    body: `${accountIdentifier(world, authorId)} (${authorId}): ${text}`,
    replyTo: viewer.email,
  });
}
