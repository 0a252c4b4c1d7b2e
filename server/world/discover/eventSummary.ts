import { DEFAULT_EVENT_FLYER_URL, getGroupAvi } from '@/domain';
import type { Account } from '../accounts/records';
import { hostName, isLikedBy, isLocationHidden } from '../events/events';
import type { Event } from '../events/records';
import { followsGroup, groupById } from '../groups/groups';
import { friendsGoing } from '../guests/guests';
import { type Paging, pageOf, type Rank } from '../pages';
import { seriesSummary } from '../series/series';
import { eventPageButton, publicTickets } from '../tickets/tickets';
import type { World } from '../world';
import { priceOf, trendingRank } from './findEvents';

/** What single feeds add to a card. */
type Tags = {
  isRecommendedEvent?: boolean;
  category?: string;
  groupCurrency?: string;
  /** The label of a "genre" is a list with commas. */
  spotifyMatch?: { type: 'artist' | 'genre'; label: string; artistImages: string[] };
};

export type EventSummary = ReturnType<typeof eventSummary>;

/** An event as a card. The event's page first draws from it, and drops all of it if one field is missing or bad. */
export function eventSummary(world: World, event: Event, viewer?: Account) {
  const group = groupById(world, event.groupId);
  const friends = friendsGoing(world, event, viewer).map(({ firstName, avi }) => ({ name: firstName, avi }));
  const listed = publicTickets(world, event);
  const button = eventPageButton(world, { event, viewer, listed });
  return {
    ...({} as Tags),
    id: event._id,
    url: event.url,
    name: event.name,
    flyer: event.flyer || DEFAULT_EVENT_FLYER_URL,
    flyerBlurHash: event.flyerBlurHash,
    startUtc: event.startUtc,
    endUtc: event.endUtc,
    timezone: event.timezone,
    displayEndTime: event.displayEndTime,
    accentColor: event.accentColor,
    eventTitleFont: event.eventTitleFont,
    lightMode: event.lightmode,
    groupId: group._id,
    groupName: hostName(event, group),
    groupAvi: event.displayGroupImage ?? getGroupAvi(group),
    groupVerified: group.verified,
    location: isLocationHidden(event) ? undefined : event.venue?.name,
    shortDescription: event.shortDescription ?? undefined,
    multiSessionEvent: seriesSummary(world, event),
    minTicketPrice: priceOf(world, event),
    currency: group.currency,
    isRSVPEvent: event.isRSVPEvent,
    ctaText: button.text.replace(/^Buy tickets from/, 'Get Tickets from'),
    liked: isLikedBy(world, event, viewer?._id),
    song: event.song?.previewLink ? { uri: event.song.previewLink } : undefined,
    followedAccountsAttending: friends,
    friendsAttending: friends.length ? { numAttending: friends.length, friends } : undefined,
    followsGroup: followsGroup(world, event, viewer),
    exploreVideoInformation: event.videoFlyer ? { videoUrl: event.videoFlyer } : undefined,
  };
}

export const eventSummaries = (world: World, events: Event[], viewer?: Account) =>
  events.map((event) => eventSummary(world, event, viewer));

type Feed = Paging & { viewer?: Account; rankOf?: (event: Event) => Rank };

/** One page of cards, by default in the order of the trend. */
export function feedPage(world: World, events: Event[], { viewer, rankOf, ...paging }: Feed) {
  const { items, nextCursor } = pageOf(events, paging, rankOf ?? ((event) => trendingRank(world, event)));
  return { events: eventSummaries(world, items, viewer), nextCursor };
}
