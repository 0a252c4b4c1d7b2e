import { DEFAULT_EVENT_FLYER_URL, fullName } from '@/domain';
import { followedIdsOf, followerIdsOf, follows } from '../accounts/follows';
import { demandVisible, isVisibleTo, showsDetailsTo, showsEventsTo } from '../accounts/privacy';
import type { Account } from '../accounts/records';
import { isPublic } from '../discover/findEvents';
import { hasEnded, hostImage, hostName, whereabouts } from '../events/events';
import type { Event } from '../events/records';
import { groupById } from '../groups/groups';
import { eventsOfGuest } from '../guests/guests';
import type { Id } from '../ids';
import { type Paging, pageOf } from '../pages';
import { Refusal } from '../refusal';
import { seriesSummary } from '../series/series';
import type { World } from '../world';
import { followedGroupsOf } from './socialLists';

/** With neither, the viewer means themselves. */
export type Who = { accountId?: Id; username?: string };

export function findProfileOwner(world: World, { accountId, username }: Who, viewer?: Account): Account {
  if (accountId) return demandVisible(world, world.accounts.get(accountId), viewer);
  if (username === undefined) {
    if (!viewer) throw new Refusal('FORBIDDEN', 'This needs an account.');
    return viewer;
  }
  const wanted = username.toLowerCase();
  const owner = [...world.accounts.values()].find((account) => wanted && account.username?.toLowerCase() === wanted);
  return demandVisible(world, owner, viewer);
}

type Details = ReturnType<typeof detailsOf>;
type PublicProfile = ReturnType<typeof identityOf> &
  Partial<Omit<Details, 'profile'>> & {
    profile?: Partial<Details['profile']> & { vexoVerified: boolean };
    upcomingEvent?: ReturnType<typeof upcomingEventView>;
    attendedGroupIds: Id[];
  };

export function accountPublicProfile(world: World, account: Account, viewer?: Account): PublicProfile {
  const identity = identityOf(world, account, viewer);
  const { vexoVerified } = account;
  if (!showsDetailsTo(account, viewer)) return { ...identity, profile: { vexoVerified }, attendedGroupIds: [] };

  const events = eventsOfGuest(world, account._id);
  const attended = events.filter(hasEnded);
  const next = shownEvents(world, account, viewer).find((event) => !hasEnded(event));
  return {
    ...identity,
    ...detailsOf(world, account, attended, viewer),
    upcomingEvent: next ? upcomingEventView(world, next) : undefined,
    attendedGroupIds: identity.isMe ? [...new Set(attended.map(({ groupId }) => groupId))] : [],
  };
}

function identityOf(world: World, account: Account, viewer?: Account) {
  const { _id: accountId, username, firstName, lastName, avi } = account;
  const { isPublicProfile, showGoingToEvents } = account.profilePermissions;
  return {
    accountId,
    username,
    firstName,
    lastName,
    avi,
    permissions: { isPublicProfile, showGoingToEvents },
    isMe: accountId === viewer?._id,
    isViewerFollowing: follows(world, viewer?._id, accountId),
  };
}

const detailsOf = (world: World, account: Account, attended: Event[], viewer?: Account) => ({
  profile: { ...account.profile, vexoVerified: account.vexoVerified },
  eventsAttended: attended.length,
  guestlistClicks: world.profileViews.get(account._id) ?? 0,
  followersCount: followerIdsOf(world, account._id).length,
  accountsFollowingCount: followedIdsOf(world, account._id).length,
  groupsFollowingCount: followedGroupsOf(world, account._id).length,
  mutualContacts: viewer && viewer._id !== account._id ? mutualContacts(world, account, viewer) : [],
});

/** Those whom the viewer follows and who follow this person. Whom a private account follows is nobody's business. */
const mutualContacts = (world: World, account: Account, viewer: Account) =>
  followerIdsOf(world, account._id)
    .filter((id) => follows(world, viewer._id, id))
    .flatMap((id) => world.accounts.get(id) ?? [])
    .filter((contact) => isVisibleTo(world, contact, viewer) && showsDetailsTo(contact, viewer))
    .map((contact) => ({ name: fullName(contact), url: contact.username || `id:${contact._id}` }));

export function addProfileView(world: World, { _id }: Account, viewer: Account) {
  if (_id !== viewer._id) world.profileViews.set(_id, (world.profileViews.get(_id) ?? 0) + 1);
}

/** Others see the public events alone. */
const shownEvents = (world: World, account: Account, viewer?: Account) =>
  showsEventsTo(account, viewer)
    ? eventsOfGuest(world, account._id).filter((event) => account === viewer || isPublic(event))
    : [];

/** The events that a person has been to, the latest first. */
export function previousEventsPage(world: World, account: Account, viewer: Account | undefined, paging: Paging) {
  const past = shownEvents(world, account, viewer).filter(hasEnded);
  const { items, nextCursor } = pageOf(past, paging, ({ startUtc }) => [-Date.parse(startUtc)]);
  return { events: items.map((event) => previousEventView(world, event)), nextCursor };
}

function lookOf(world: World, event: Event) {
  const { url, name, flyerBlurHash, startUtc, endUtc, timezone, displayEndTime, accentColor, eventTitleFont } = event;
  return {
    url,
    name,
    flyerBlurHash,
    startUtc,
    endUtc,
    timezone,
    displayEndTime,
    accentColor,
    eventTitleFont,
    flyer: event.flyer || DEFAULT_EVENT_FLYER_URL,
    shortDescription: event.shortDescription,
    multiSessionEvent: seriesSummary(world, event),
  };
}

function upcomingEventView(world: World, event: Event) {
  const group = groupById(world, event.groupId);
  return {
    ...lookOf(world, event),
    lightMode: event.lightmode,
    groupName: hostName(event, group),
    groupImage: hostImage(event, group),
  };
}

function previousEventView(world: World, event: Event) {
  const group = groupById(world, event.groupId);
  return {
    ...lookOf(world, event),
    _id: event._id,
    lightmode: event.lightmode,
    groupID: group._id,
    groupVerified: group.verified,
    displayGroupName: hostName(event, group),
    displayGroupImage: hostImage(event, group),
    venue: { name: whereabouts(event).venueName },
  };
}
