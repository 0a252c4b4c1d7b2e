import { DEFAULT_SHARECUT_CTA, getCurrencySymbol, parseYoutubeVideoId } from '@/domain';
import type { Account } from '../accounts/records';
import { hasEnded, hostImage, hostName, isLikedBy, whereabouts } from '../events/events';
import type { Event } from '../events/records';
import { followsGroup, groupById } from '../groups/groups';
import type { Group } from '../groups/records';
import { roleIn } from '../groups/rights';
import { tryPassword, type Visitor } from '../guests/eventLocks';
import { friendsGoing, isAwaitingApproval, isGoing, ticketsSold } from '../guests/guests';
import { seriesSummary } from '../series/series';
import type { World } from '../world';

type Visit = { event: Event; visitor: Visitor; password?: string; buildAttendeeData: boolean };

/** What the public page of an event shows. Of a locked event it tells no more than the lock screen needs. */
export function eventPageData(world: World, { event, visitor, password, buildAttendeeData }: Visit) {
  const viewer = visitor.account;
  const { _id: eventId, name, flyer, accentColor, lightmode: lightMode } = event;
  if (!tryPassword(world, event, visitor, password)) {
    return {
      isPasswordProtected: true as const,
      passwordUnlocked: false as const,
      eventData: { eventId, name, flyer, accentColor },
      eventType: { lightMode },
    };
  }
  const group = groupById(world, event.groupId);
  const isGuest = isGoing(world, eventId, viewer?._id);
  const attendeeData = buildAttendeeData ? relationToEvent(world, event, viewer) : undefined;
  return {
    isAttendee: isGuest,
    isPasswordProtected: event.passwordEnabled,
    passwordUnlocked: true as const,
    eventData: { ...eventData(world, event), ...whereabouts(event, { isGuest }) },
    eventType: eventType(event),
    groupData: groupData(event, group),
    attendeeData,
    roleData: { hasActivityFeedInteractAccess: attendeeData?.hasActivityFeedInteractAccess ?? false },
    analytics: { fbPixelId: '', ttPixelId: '', gtmContainerId: '', geniusMonkeyId: '' },
    sharecutData: {
      publicSharecutOffer: event.publicSharecutOffer,
      sharecutCTAText: event.publicSharecutOffer ? DEFAULT_SHARECUT_CTA : '',
      displaySharecutCTA: !!event.publicSharecutOffer,
    },
  };
}

const eventData = (world: World, event: Event) => ({
  eventId: event._id,
  url: event.url,
  hexUrl: event.hexUrl,
  name: event.name,
  description: event.description ?? '',
  shortDescription: event.shortDescription ?? '',
  flyer: event.flyer,
  flyerBlurHash: event.flyerBlurHash,
  setFlyerToCover: event.setFlyerToCover,
  start: event.startUtc,
  end: event.endUtc,
  startUtc: event.startUtc,
  endUtc: event.endUtc,
  timezone: event.timezone,
  displayEndTime: event.displayEndTime,
  multiDayDisplay: false,
  youtubeLink: event.youtubeLink ?? '',
  youtubeVideoId: event.youtubeLink ? parseYoutubeVideoId(event.youtubeLink) : '',
  accentColor: event.accentColor,
  applyAccentColorToBackground: event.applyAccentColorToBackground,
  eventTitleFont: event.eventTitleFont,
  performanceCategory: event.performanceCategory,
  lineup: event.lineup,
  galleryPhotos: [] as string[],
  attendanceDisplayDisabled: event.attendanceDisplayDisabled,
  multiSessionEvent: seriesSummary(world, event),
  longFormAddToCartButton: false,
  song: event.song ?? undefined,
  termsOfService: event.termsOfService,
});

const eventType = (event: Event) => ({
  lightMode: event.lightmode,
  isRSVPEvent: event.isRSVPEvent,
  isApprovalOnlyRSVPEvent: event.isApprovalOnlyRSVPEvent,
  enableEventActivity: event.enableEventActivity,
  activityEnabled: event.enableEventActivity,
  guestlistEnabled: event.guestlistEnabled,
  eventHasCustomCheckoutFields: event.questions.length > 0,
  isPersonalEvent: false,
  displayOnThirdPartySites: event.displayOnThirdPartySites,
  isPasswordProtected: event.passwordEnabled,
  paymentPlansEnabled: event.paymentPlansEnabled,
  attendanceDisplayDisabled: event.attendanceDisplayDisabled,
  isDraft: event.status === 'draft',
  showFeesInPrice: true,
  legacyRSVPFlow: false,
});

const groupData = (event: Event, group: Group) => ({
  groupId: group._id,
  groupName: hostName(event, group),
  groupImage: hostImage(event, group),
  isVerified: group.verified,
  currencySymbol: getCurrencySymbol(group.currency),
  currency: group.currency,
  country: group.country,
  url: group.url,
  groupUrl: `/g/${group.url}`,
  instagram: group.instagram,
  twitter: group.twitter,
  bio: group.bio,
});

/** Guests and the team read the feed. Guests write in it until the event is over, unless it is for updates only. */
export function feedRights(world: World, event: Event, viewer?: Account) {
  const role = viewer && roleIn(world, viewer._id, { event });
  const canPostAsOrganizer = role === 'owner' || role === 'admin';
  const hasActivityFeedAccess = event.enableEventActivity && (!!role || isGoing(world, event._id, viewer?._id));
  const isOpenToGuests = !hasEnded(event) && !event.activityFeedDisableInteractivity;
  const hasActivityFeedInteractAccess = hasActivityFeedAccess && (canPostAsOrganizer || isOpenToGuests);
  return { hasActivityFeedAccess, hasActivityFeedInteractAccess, canPostAsOrganizer };
}

function relationToEvent(world: World, event: Event, viewer?: Account) {
  const role = viewer && roleIn(world, viewer._id, { event });
  const isAttendee = isGoing(world, event._id, viewer?._id);
  const rights = feedRights(world, event, viewer);
  const friends = friendsGoing(world, event, viewer);
  return {
    accountId: viewer?._id,
    isAttendee,
    followsGroup: followsGroup(world, event, viewer),
    attendingCount: ticketsSold(world, event._id),
    followedAccountsAttending: friends.length
      ? friends.map(({ firstName, avi }) => ({ name: firstName, avi }))
      : undefined,
    isLiked: isLikedBy(world, event, viewer?._id),
    ...rights,
    isOwner: role === 'owner',
    isOrganizer: rights.canPostAsOrganizer,
    isTeamMember: !!role,
    isAwaitingApproval: isAwaitingApproval(world, event._id, viewer?._id),
  };
}
