import { getGroupAvi } from '@/domain';
import type { Account } from '../accounts/records';
import { feedPage } from '../discover/eventSummary';
import { hasEnded } from '../events/events';
import type { Event } from '../events/records';
import { followsGroup, groupById } from '../groups/groups';
import type { Group } from '../groups/records';
import { ticketsSold } from '../guests/guests';
import type { Id } from '../ids';
import type { Paging } from '../pages';
import { notFound } from '../refusal';
import type { World } from '../world';

export function findGroup(world: World, { groupId, url }: { groupId?: Id; url?: string }): Group {
  if (groupId) return groupById(world, groupId);
  const group = [...world.groups.values()].find((candidate) => url && candidate.url === url.toLowerCase());
  if (!group) throw notFound('organization');
  return group;
}

/** A password keeps an event off the profile, as a draft is. */
export const eventsOnProfile = (world: World, groupId: Id) =>
  [...world.events.values()].filter(
    (event) => event.groupId === groupId && event.status === 'live' && !event.passwordEnabled,
  );

/** What is to come, the nearest first, and then what has been, the latest first. */
const rankOf = (event: Event) => (hasEnded(event) ? [1, -Date.parse(event.startUtc)] : [0, Date.parse(event.startUtc)]);

export const groupEventsPage = (world: World, group: Group, viewer: Account | undefined, paging: Paging) =>
  feedPage(world, eventsOnProfile(world, group._id), { ...paging, viewer, rankOf });

export function groupProfile(world: World, group: Group, viewer?: Account) {
  const { _id: groupId, name, bio, header, instagram, twitter, linkedIn, website } = group;
  const events = eventsOnProfile(world, groupId);
  return {
    groupId,
    url: group.url || undefined,
    name,
    bio,
    header,
    avi: getGroupAvi(group),
    isVerified: group.verified,
    totalEvents: events.length,
    // A count of 0 is not shown.
    totalAttendees: group.displayAttendeeCount
      ? events.reduce((sum, event) => sum + ticketsSold(world, event._id), 0)
      : 0,
    socials: { instagram, twitter, linkedIn, website },
    links: group.links,
    isFollowing: followsGroup(world, { groupId }, viewer),
  };
}
