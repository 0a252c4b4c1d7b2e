import type { Account } from '../accounts/records';
import { feedRights } from '../event-page/eventPage';
import { eventById, hasEnded } from '../events/events';
import type { Event } from '../events/records';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { Feed } from './records';

/** Somebody who has been let into an event's feed. */
export type Visit = { world: World; event: Event; feed: Feed; viewer: Account; isOrganizer: boolean };

export const feedOf = (world: World, eventId: Id): Feed => world.feeds.get(eventId) ?? { posts: [], lastPosition: 0 };

export function enterFeed(world: World, eventId: Id, viewer: Account | undefined, wish: 'read' | 'write'): Visit {
  const event = eventById(world, eventId);
  const rights = feedRights(world, event, viewer);
  if (!viewer || !rights.hasActivityFeedAccess) {
    throw new Refusal('FORBIDDEN', 'The activity feed is for guests of the event.');
  }
  if (wish === 'write' && !rights.hasActivityFeedInteractAccess) {
    const reason = hasEnded(event)
      ? 'The event is over, and its feed can only be read.'
      : 'Only the organizer can post in this feed.';
    // By "FORBIDDEN" the app tells people that they are no guests.
    throw new Refusal('CONFLICT', reason);
  }
  return { world, event, feed: feedOf(world, eventId), viewer, isOrganizer: rights.canPostAsOrganizer };
}

export function postById({ posts }: Feed, id: Id) {
  const post = posts.find(({ _id }) => _id === id);
  if (!post) throw new Refusal('NOT_FOUND', 'That comment is no longer there.');
  return post;
}

export const repliesOf = ({ posts }: Feed) => posts.flatMap(({ replies }) => replies);

export function replyById(feed: Feed, id: Id) {
  const reply = repliesOf(feed).find(({ _id }) => _id === id);
  if (!reply) throw new Refusal('NOT_FOUND', 'That reply is no longer there.');
  return reply;
}

export const messageById = (feed: Feed, id: Id, isReply: boolean) => (isReply ? replyById : postById)(feed, id);
