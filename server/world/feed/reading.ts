import { fullName } from '@/domain';
import { follows } from '../accounts/follows';
import { hasBlocked, showsDetailsTo } from '../accounts/privacy';
import { groupById } from '../groups/groups';
import { countEventsAttended } from '../guests/guests';
import type { Id } from '../ids';
import type { Visit } from './feed';
import type { Message, Post, Reaction } from './records';

/** A page carries this many reactions and replies of each post. */
const RECENT = 5;

const latest = <Entry>(entries: Entry[], count = Infinity) => entries.slice(-count).reverse();

/** Neither side of a block meets the other. The organizer reads everything. */
const isMet = ({ world, viewer, isOrganizer }: Visit, accountId: Id) =>
  isOrganizer || !(hasBlocked(world, accountId, viewer._id) || hasBlocked(world, viewer._id, accountId));

const visibleReactions = (visit: Visit, { reactions }: Message) =>
  reactions.filter(({ accountId }) => isMet(visit, accountId));

/** What the organizer says is for everybody. */
const visibleMessages = <Entry extends Message>(visit: Visit, messages: Entry[]) =>
  messages.filter(({ isByOrganizer, authorId }) => isByOrganizer || isMet(visit, authorId));

const reactionEntry = ({ _id, accountId, ...data }: Reaction) => ({ id: _id, user_id: accountId, data });

export function reactionLists(visit: Visit, message: Message, count?: number) {
  const reactions = visibleReactions(visit, message);
  const own = reactions.filter(({ accountId }) => accountId === visit.viewer._id);
  return {
    latest_reactions: { emoji: latest(reactions, count).map(reactionEntry) },
    own_reactions: { emoji: latest(own).map(reactionEntry) },
  };
}

/** An author whose account is gone keeps only the id. */
function author({ world }: Visit, id: Id) {
  const account = world.accounts.get(id);
  if (!account) return { id };
  return { id, data: { name: fullName(account), image: account.avi, custom: { vexoVerified: account.vexoVerified } } };
}

export const replyEntries = (visit: Visit, { replies }: Post, count?: number) =>
  latest(visibleMessages(visit, replies), count).map((reply) => ({
    id: reply._id,
    user_id: reply.authorId,
    user: author(visit, reply.authorId),
    data: { text: reply.text, isByOrganizer: reply.isByOrganizer },
    created_at: reply.createdAt,
    ...reactionLists(visit, reply, RECENT),
  }));

function activity(visit: Visit, post: Post, withReactions: boolean) {
  const { _id: eventId, groupId } = visit.event;
  const { latest_reactions, own_reactions } = reactionLists(visit, post, RECENT);
  return {
    ...post.kind,
    id: post._id,
    actor: author(visit, post.authorId),
    object: `event:${eventId}`,
    foreign_id: `${post.kind.verb}:${post._id}`,
    text: post.text,
    time: post.createdAt,
    isByOrganizer: post.isByOrganizer,
    eventId,
    groupId,
    ...(withReactions && {
      latest_reactions: { ...latest_reactions, comment: replyEntries(visit, post, RECENT) },
      own_reactions,
    }),
  };
}

type PageRequest = { limit: number; next?: string; withReactions: boolean };

export function activityPage(visit: Visit, { limit, next, withReactions }: PageRequest) {
  const posts = visibleMessages(visit, visit.feed.posts);
  const remaining = posts.filter(({ position }) => !next || position < Number(next));
  const page = latest(remaining, limit);
  return {
    results: page.map((post) => activity(visit, post, withReactions)),
    next: remaining.length > limit ? String(page[limit - 1].position) : undefined,
  };
}

function reactor({ world, viewer }: Visit, accountId: Id) {
  const account = world.accounts.get(accountId);
  if (!account) return [];
  const showsDetails = showsDetailsTo(account, viewer);
  return {
    accountId,
    name: fullName(account),
    avi: account.avi,
    instagramUsername: (showsDetails && account.profile.instagram) || '',
    numberOfEventsAttended: showsDetails ? countEventsAttended(world, accountId) : 0,
    createdAt: account.createdAt,
    isFollowing: follows(world, viewer._id, accountId),
  };
}

/** Who reacted, by emoji. */
export function emojiReactors(visit: Visit, message: Message) {
  const reactions = latest(visibleReactions(visit, message));
  const idsOf = (some: Reaction[]) => some.map(({ _id }) => _id);

  return [...new Set(reactions.map(({ slug }) => slug))].map((slug) => {
    const group = reactions.filter((reaction) => reaction.slug === slug);
    const userIds = group.map(({ accountId }) => accountId);
    const ownReactionIds = idsOf(group.filter(({ accountId }) => accountId === visit.viewer._id));
    const { emoji, name } = group[0];
    return {
      type: 'emoji' as const,
      count: group.length,
      userIds,
      usersData: userIds.flatMap((accountId) => reactor(visit, accountId)),
      data: { emoji, name, slug, reactionIds: idsOf(group), ownReactionIds, userHasReacted: ownReactionIds.length > 0 },
    };
  });
}

const ITEM_KINDS = {
  comment: { prefix: 'stream', type: 'comment' },
  sms_blast: { prefix: 'sms_blast', type: 'blast' },
  event_alert: { prefix: 'event_alert', type: 'alert' },
} as const;

/** The organizer's latest word to the guests, as the event's page draws it: without reactions and replies. */
export function latestOrganizerPost({ world, event, feed }: Visit) {
  const post = feed.posts.findLast(({ isByOrganizer }) => isByOrganizer);
  if (!post) return undefined;
  const group = groupById(world, event.groupId);
  const { verb } = post.kind;
  return {
    id: `${ITEM_KINDS[verb].prefix}:${post._id}`,
    type: ITEM_KINDS[verb].type,
    author: { id: group._id, name: group.name, avi: group.aviLocation, verified: group.verified, role: 'owner' },
    body: post.text,
    ts: Date.parse(post.createdAt),
    replies: [],
    reactions: [],
    isByOrganizer: true,
    meta: { streamActivityId: post._id, verb, eventId: event._id },
  };
}
