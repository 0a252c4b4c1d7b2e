import type { Account } from '../accounts/records';
import { relationToEvent } from '../event-page/eventPage';
import type { Event } from '../events/records';
import { groupById } from '../groups/groups';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { OrganizerPost } from './records';

/** The organizer's latest word to the guests, for those who may read the event's feed. */
export function latestOrganizerPost(world: World, event: Event, viewer?: Account) {
  if (!relationToEvent(world, event, viewer).hasActivityFeedAccess) {
    throw new Refusal('FORBIDDEN', 'The activity feed is for guests of the event.');
  }
  const posts = world.organizerPosts.filter((post) => post.eventId === event._id);
  const latest = posts.sort((a, b) => b.createdAt.localeCompare(a.createdAt))[0];
  return latest && feedItem(world, event, latest);
}

function feedItem(world: World, event: Event, post: OrganizerPost) {
  const group = groupById(world, event.groupId);
  return {
    id: `stream:${post._id}`,
    type: 'comment' as const,
    author: { id: group._id, name: group.name, avi: group.aviLocation, verified: group.verified, role: 'owner' },
    body: post.text,
    ts: Date.parse(post.createdAt),
    replies: [],
    reactions: [],
    isByOrganizer: true,
    hasLoadedAllEmojiReactions: true,
    meta: { streamActivityId: post._id, verb: 'comment', eventId: event._id, commentId: post._id },
  };
}
