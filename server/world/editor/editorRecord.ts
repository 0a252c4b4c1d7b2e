/*
 * Builds the records that the visual editor loads, from an event, its tickets and the counts
 * around them. eventForVisualEditor starts from detailsForEditor, adds ids, group, series and
 * guest data, and passes each ticket through ticketForEditor. None of these builders checks
 * rights; editableEvent does that when it looks up the event. Field names here often differ from
 * those of an edit, and the types below keep track of which ones.
 */
import {
  type CustomEventPageFont,
  parseYoutubeVideoId,
  publicCartCreationOrigins,
  transformNullToUndefined,
} from '@/domain';
import { eventById } from '../events/events';
import type { EventDetails } from '../events/newEvent';
import { priceTicket } from '../events/prices';
import type { Event, TicketType } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import { type Actor, demand } from '../groups/rights';
import { sortedGuests, ticketsSold } from '../guests/guests';
import type { Id } from '../ids';
import { seriesSummary } from '../series/series';
import { waitingFor } from '../waitlist/waitlist';
import type { World } from '../world';
import type { DetailsEdit } from './edits';

const GUESTS_IN_PREVIEW = 12;

export function editableEvent(world: World, actor: Actor, eventId: Id) {
  const event = eventById(world, eventId);
  // The lookup comes first because the right is demanded for this particular event; a caller gets
  // the event only once that demand has passed.
  demand(world, actor, 'edit_event_visuals', { event });
  return event;
}

/** Fields that the editor knows by another name, or that not every editor shows. */
type ToldOtherwise =
  | 'venue'
  | 'youtubeLink'
  | 'parentCategory'
  | 'subCategory'
  | 'passwordEnabled'
  | 'lineupChanges'
  | 'displayGroupName'
  | 'displayGroupImage'
  | 'setFlyerToCover'
  | 'applyAccentColorToBackground';
/**
 * Used with `satisfies` below: a field added to DetailsEdit stops the build until detailsForEditor
 * returns it or ToldOtherwise lists it.
 */
type Told = Record<Exclude<keyof DetailsEdit, ToldOtherwise>, unknown>;

// The form sends back what it got, and an update takes neither null nor "" for most fields: what is unset is left out.

export function detailsForEditor(event: EventDetails) {
  // Coordinates are stored longitude first: [13.4, 52.5] becomes lat 52.5 and lng 13.4. An event
  // without a location is told as 0, 0.
  const [lng, lat] = event.location?.coordinates ?? [0, 0];
  return transformNullToUndefined({
    name: event.name || undefined,
    flyer: event.flyer || undefined,
    flyerPalette: event.flyerPalette,
    accentColor: event.accentColor,
    lightmode: event.lightmode,
    eventTitleFont: event.eventTitleFont as CustomEventPageFont,
    startUtc: event.startUtc || undefined,
    endUtc: event.endUtc || undefined,
    timezone: event.timezone,
    displayEndTime: event.displayEndTime,
    location: { lat, lng },
    venueName: event.venue?.name ?? '',
    venueAddress: event.venue?.address ?? '',
    isLocationHiddenUntilEventDate: event.isLocationHiddenUntilEventDate,
    shortDescription: event.shortDescription,
    description: event.description,
    song: event.song,
    youtubeVideoId: event.youtubeLink ? parseYoutubeVideoId(event.youtubeLink) : undefined,
    lineup: event.lineup,
    performanceCategory: event.performanceCategory,
    eventCategory: { parentCategory: event.parentCategory, subCategory: event.subCategory },
    isPasswordProtected: event.passwordEnabled,
    password: event.password || undefined,
    displayOnThirdPartySites: event.displayOnThirdPartySites,
    guestlistEnabled: event.guestlistEnabled,
    attendanceDisplayDisabled: event.attendanceDisplayDisabled,
    enableEventActivity: event.enableEventActivity,
    activityFeedDisableInteractivity: event.activityFeedDisableInteractivity ?? false,
  } satisfies Told & Record<string, unknown>);
}

export function ticketForEditor(ticket: TicketType, event: EventDetails) {
  // Taken out so that they don't reach the editor with the rest of the ticket.
  const { eventId, groupName, seriesTicketId, removedAt, ...fields } = ticket;
  // Filtering the public list rather than the ticket's own drops other channels and gives the
  // result a fixed order.
  const availableForSaleVia = publicCartCreationOrigins.filter((channel) =>
    ticket.availableForSaleVia.includes(channel),
  );
  // The computed prices are spread last, so they replace fields of the same name on the stored
  // ticket.
  return transformNullToUndefined({ ...fields, availableForSaleVia, ...priceTicket(ticket.price, event) });
}

/**
 * The first number adds up requested tickets, not people: entries for 2 and 3 give 5. The second
 * counts releases, however many tickets each holds, and only those of the 'more-tickets' source
 * that are still available or offered.
 */
const waitlistCounts = (world: World, ticketTypeId: Id) => ({
  activeWaitlistedTicketsCount: waitingFor(world, ticketTypeId).reduce(
    (sum, entry) => sum + entry.quantityRequested,
    0,
  ),
  activeTicketReleasesCount: [...world.ticketReleases.values()].filter(
    ({ ticketTypeUniqueId, status, fulfillment }) =>
      ticketTypeUniqueId === ticketTypeId &&
      fulfillment.fulfillmentSource === 'more-tickets' &&
      (status === 'available' || status === 'offered'),
  ).length,
});

/**
 * Waitlist counts are left out unless asked for, as spreading `false` adds no keys. The guest
 * preview passes on just a first name and a picture for at most twelve guests, while
 * attendingCount covers the whole event.
 */
export const eventForVisualEditor = (world: World, event: Event, includeWaitlistCounts = false) => ({
  ...detailsForEditor(event),
  _id: event._id,
  eventId: event._id,
  groupId: event.groupId,
  url: event.url,
  displayGroupName: event.displayGroupName ?? undefined,
  displayGroupImage: event.displayGroupImage ?? undefined,
  multiSessionEvent: seriesSummary(world, event),
  attendingCount: ticketsSold(world, event._id),
  guestlistPreview: sortedGuests(world, event)
    .slice(0, GUESTS_IN_PREVIEW)
    .map(({ account: { firstName, avi } }) => ({ firstName, avi })),
  tickets: ticketTypesOf(world, event._id).map((ticket) => ({
    ...ticketForEditor(ticket, event),
    ...(includeWaitlistCounts && waitlistCounts(world, ticket.id)),
  })),
});
