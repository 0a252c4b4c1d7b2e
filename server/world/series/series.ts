/*
 * Answers questions about event series and carries out changes to them. A series doesn't list its
 * dates: they are the events that carry its id, gathered anew through `datesOf` whenever they are
 * needed. The page, the status check, updates and `isProvisioned` all find their series through
 * `findSeries`, which first adds the dates that have come due, so even a read can write to the
 * world. An update does all its checks before its first write, so that a refusal leaves the series
 * as it was.
 */
import {
  dateInZone,
  type EventRecurrence,
  getAllDatesForSeries,
  RefinedEventRecurrence,
  ticketIsSoldOut,
  writeRecurrenceDate,
} from '@/domain';
import { holdingCarts } from '../carts/holdings';
import { hasEnded, whereabouts } from '../events/events';
import { checkCanGoLive } from '../events/goLive';
import type { Event } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import { groupById } from '../groups/groups';
import { type Actor, demand, may } from '../groups/rights';
import { ticketsSold } from '../guests/guests';
import type { Id } from '../ids';
import { now } from '../instants';
import { checkOwnPicture } from '../pictures/pictures';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { addMissingDates, countEvents, datesOf, fillNewSeries, laterDatesOf, seriesTicketIdOf } from './dates';
import type { Series } from './records';

/** What an event says about the series it belongs to. */
export function seriesSummary(world: World, event: Event) {
  // Undefined both for an event outside any series and for an id that the world doesn't know.
  const series = event.seriesId && world.series.get(event.seriesId);
  if (!series) return undefined;
  const dates = datesOf(world, series._id);
  const { _id: id, url, name, status } = series;
  // `index` counts from 0 in order of start and is -1 for a deleted event. It compares by
  // identity, so `event` must be the world's own object and not a copy. While a new series of ten
  // has only its first date, `total` is already 10.
  return { id, url, name, status, total: countEvents(world, dates), index: dates.indexOf(event) };
}

/**
 * Only a question by id can name a group, which asks for a team right, or a limit.
 */
type SeriesQuestion = { url: string } | { hexUrl: string } | { id: Id; groupId?: Id; eventId?: Id; limit?: number };

export function findSeries(world: World, question: SeriesQuestion): Series {
  fillNewSeries(world);
  for (const series of world.series.values()) {
    // The key that is present decides what is compared, with `id` before `url`. A deleted series
    // is passed over and ends in the same refusal as an unknown one.
    const isMeant =
      'id' in question
        ? series._id === question.id
        : 'url' in question
          ? series.url === question.url
          : series.hexUrl === question.hexUrl;
    if (isMeant && series.status !== 'deleted') return series;
  }
  throw notFound('event series');
}

/** A series as the viewer may see it: drafts are for its organizers. `limit` asks for the next dates only. */
export function seriesPage(world: World, actor: Actor | null, question: SeriesQuestion) {
  const series = findSeries(world, question);
  const { groupId } = series;
  // The whole team reaches the dates through this page, also those who may change nothing.
  if ('groupId' in question && question.groupId) demand(world, actor, 'view_attendee', { groupId });
  const isOrganizer = may(world, actor, 'edit_event_visuals', { groupId });
  // Refused as not found, so that an outsider can't tell a draft from a series that doesn't exist.
  if (series.status === 'draft' && !isOrganizer) throw notFound('event series');

  // The start and end of the page come from these dates and not from `asked`: a limit shortens the
  // list, but not the span of the series.
  const dates = datesOf(world, series._id).filter((event) => isOrganizer || event.status === 'live');
  // A limit of 0 counts as none. `eventId` leaves out one date, so a page can list the others
  // without itself.
  const asked =
    'limit' in question && question.limit
      ? dates.filter((event) => event.startUtc > now() && event._id !== question.eventId).slice(0, question.limit)
      : dates;
  const group = groupById(world, groupId);
  return {
    id: series._id,
    url: series.url,
    name: series.name,
    description: series.description ?? undefined,
    flyer: series.flyer,
    status: series.status,
    startUtc: dates[0]?.startUtc,
    endUtc: dates.at(-1)?.endUtc,
    timezone: series.timezone,
    group: { _id: group._id, name: group.name, avi: group.aviLocation, verified: group.verified },
    groupID: groupId,
    events: asked.map((event) => seriesDate(world, event, isOrganizer)),
    eventTemplate: series.eventTemplate,
  };
}

/**
 * One date in the list. Organizers get the venue's real name, others what `publicVenue` lets
 * through. `soldOut` needs every ticket type to be sold out, so it is also true of a date that has
 * none.
 */
const seriesDate = (world: World, event: Event, isOrganizer: boolean) => ({
  _id: event._id,
  url: event.url,
  name: event.name,
  flyer: event.flyer,
  status: event.status,
  canUpdateStatus: isOrganizer && canChangeStatus(world, event),
  venue: isOrganizer ? event.venue && { name: event.venue.name } : publicVenue(event),
  soldOut: ticketTypesOf(world, event._id).every((ticket) => ticketIsSoldOut(ticket, new Date())),
  startUtc: event.startUtc,
  endUtc: event.endUtc,
  timezone: event.timezone,
  displayEndTime: event.displayEndTime,
});

/** A list tells no more than the event's own page. */
const publicVenue = (event: Event) =>
  event.venue && !event.passwordEnabled ? { name: whereabouts(event).venueName } : undefined;

/**
 * A request holds no sold ticket yet, so `ticketsSold` alone would miss it.
 */
const isAskedFor = (world: World, eventId: Id) =>
  holdingCarts(world, eventId).some(({ status }) => status === 'requested');

/** Nobody who bought a ticket, or waits for the organizer's answer, finds the event gone back to a draft. */
export const canChangeStatus = (world: World, event: Event) =>
  !hasEnded(event) &&
  (event.status === 'draft' || (ticketsSold(world, event._id) === 0 && !isAskedFor(world, event._id)));

/**
 * Throws when the actor lacks the right, and returns false when the series itself stands in the
 * way.
 */
export function canChangeSeriesStatus(
  world: World,
  actor: Actor,
  { id, status }: { id: Id; status: 'live' | 'draft' },
) {
  const series = findSeries(world, { id });
  demand(world, actor, 'create_event', { groupId: series.groupId });
  // Ended and incomplete series stay as they are, and a wish for the present status is no change.
  if (series.status === status || (series.status !== 'live' && series.status !== 'draft')) return false;
  const upcoming = datesOf(world, id).filter((event) => !hasEnded(event));
  // Going live needs at least one date that hasn't ended. Going back to a draft needs every such
  // date to allow it, which also holds when there are none. Dates that are over have no say.
  return status === 'live'
    ? upcoming.length > 0
    : upcoming.every((event) => event.status === 'draft' || canChangeStatus(world, event));
}

/**
 * `endDate` and `total` are two ways to give the rule a new ending. If both come, `endDate` wins.
 */
type SeriesChange = {
  id: Id;
  name?: string;
  description?: string | null;
  flyer?: string;
  eventTemplate?: Partial<Series['eventTemplate']>;
  endDate?: string;
  total?: number;
  status?: 'live' | 'draft';
};

export function updateSeries(world: World, actor: Actor, change: SeriesChange) {
  // What isn't taken out here stays in `fields` and is written onto the series below. A new key
  // that is no field of `Series` has to be taken out too.
  const { id, eventTemplate, endDate, total, status: wish, ...fields } = change;
  const series = findSeries(world, { id });
  // A form may send the present status along. Dropped here, it doesn't lead to a refusal.
  const status = wish === series.status ? undefined : wish;
  demand(world, actor, 'edit_event_visuals', { groupId: series.groupId });
  // An absent name passes, since it changes nothing; one of blanks alone doesn't.
  if ([fields.name, eventTemplate?.name].some((name) => name?.trim() === ''))
    throw new Refusal('BAD_REQUEST', 'Please give the series a name.');
  // A picture that the series or its template shows already passes unchecked, so sending it back
  // unchanged can't fail.
  for (const flyer of [fields.flyer, eventTemplate?.flyer]) {
    if (flyer !== undefined && ![series.flyer, series.eventTemplate.flyer].includes(flyer))
      checkOwnPicture(world, flyer);
  }
  if (status && !canChangeSeriesStatus(world, actor, { id, status })) {
    throw new Refusal('CONFLICT', 'The status of this series can no longer be changed.');
  }
  // A function and not a list, because dates can be added between the check and the last loop,
  // which has to include them.
  const upcoming = () => datesOf(world, id).filter((event) => !hasEnded(event));
  if (status === 'live') for (const event of upcoming()) checkCanGoLive(world, event, ticketTypesOf(world, event._id));
  // Can throw, so it comes before the first write.
  const longerRule = readExtension(series, { endDate, total });

  Object.assign(series, fields);
  // Before the dates are added, so that they get the new name and flyer from the template.
  Object.assign(series.eventTemplate, eventTemplate);
  if (longerRule) {
    // Stored first, since `addMissingDates` reads the rule from the series.
    series.eventTemplate.recurrence = longerRule;
    addMissingDates(world, series);
  }
  // Comes last, so that dates just made under the old status change with the rest: a draft series
  // that grows by two and goes live has no drafts left among its upcoming dates.
  if (status) {
    series.status = status;
    for (const event of upcoming()) event.status = status;
  }
}

/** The series' rule with its new ending, if a change brings one. */
function readExtension(
  { eventTemplate, timezone }: Series,
  { endDate, total }: Pick<SeriesChange, 'endDate' | 'total'>,
) {
  // The end is an instant, but the rule wants a calendar day, so it is read in the zone of the
  // series: midnight UTC on 16 December is still the 15th in New York.
  const ending: EventRecurrence['ending'] | undefined = endDate
    ? { hasEndDate: true, endDate: writeRecurrenceDate(dateInZone(endDate, timezone)) }
    : total
      ? { hasEndDate: false, nOccurrences: total }
      : undefined;
  if (!ending) return undefined;
  // A copy with only the ending replaced, so the stored rule stays untouched until all checks have
  // passed.
  const recurrence = { ...eventTemplate.recurrence, ending };
  const { error } = RefinedEventRecurrence.safeParse(recurrence);
  if (error) throw new Refusal('BAD_REQUEST', error.issues[0].message);
  const count = (rule: EventRecurrence) => getAllDatesForSeries(rule, timezone).length;
  // Compares how many dates each rule gives and not the endings, which may be of different kinds:
  // one a day, the other a number.
  if (count(recurrence) < count(eventTemplate.recurrence)) {
    throw new Refusal('BAD_REQUEST', 'A series cannot be made shorter.');
  }
  return recurrence;
}

/**
 * Asking is enough to bring the dates about: `findSeries` adds them once `fillsAt` has passed and
 * clears it, so the first question after that moment already gets true.
 */
export function isProvisioned(world: World, actor: Actor, id: Id) {
  const series = findSeries(world, { id });
  demand(world, actor, 'edit_event_visuals', { groupId: series.groupId });
  return !series.fillsAt;
}

/** Which of this event's ticket types a later date sells too. */
export function futureSeriesTicketIds(world: World, event: Event) {
  // Ticket types have an id of their own on each date. They are matched by the id that they share
  // across the series, and the answer gives the ids of this event. Without later dates, or without
  // a series, it is empty.
  const later = laterDatesOf(world, event).flatMap(({ _id }) => ticketTypesOf(world, _id));
  const sold = new Set(later.map(seriesTicketIdOf));
  return ticketTypesOf(world, event._id).flatMap((ticket) => (sold.has(seriesTicketIdOf(ticket)) ? ticket.id : []));
}
