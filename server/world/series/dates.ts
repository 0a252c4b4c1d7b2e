import {
  dateInZone,
  formatDate,
  getAllDatesForSeries,
  instantAtClock,
  movePeriods,
  newObjectId,
  quantityLeft,
  readClock,
} from '@/domain';
import type { Event, TicketType } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import type { Id } from '../ids';
import { now } from '../instants';
import { lookOfPicture } from '../pictures/pictures';
import { freeSlug } from '../slugs';
import type { World } from '../world';
import type { Series, SeriesModel } from './records';

const byStart = (a: Event, b: Event) => a.startUtc.localeCompare(b.startUtc);

export const datesOf = (world: World, seriesId?: Id) =>
  [...world.events.values()]
    .filter((event) => seriesId && event.seriesId === seriesId && event.status !== 'deleted')
    .sort(byStart);

export const laterDatesOf = (world: World, event: Event) =>
  datesOf(world, event.seriesId).filter(({ startUtc }) => startUtc > event.startUtc);

export const seriesTicketIdOf = ({ seriesTicketId, id }: TicketType) => seriesTicketId ?? id;

/** A ticket type as another date would sell it. */
export const moveTicket = (ticket: TicketType, from: Event, to: Event): TicketType => ({
  ...movePeriods(structuredClone(ticket), from, to),
  seriesTicketId: seriesTicketIdOf(ticket),
});

/** What a series' new dates are called and show. A change to one date alone doesn't reach it. */
export const templateOf = ({
  name,
  shortDescription,
  description,
  flyer,
}: Omit<Series['eventTemplate'], 'recurrence'>) => ({
  name,
  shortDescription,
  description,
  flyer,
});

/** What new dates are copied from: the last date, or how it was before somebody first edited a single date. */
export function modelOf(world: World, series: Series): SeriesModel | undefined {
  const last = datesOf(world, series._id).at(-1);
  return series.model ?? (last && structuredClone({ event: last, tickets: ticketTypesOf(world, last._id) }));
}

/**
 * How many places a ticket has on a new date: as many as on the last one at this venue that still has some, for one
 * without may have been closed. The series' model can be older than any number.
 */
function placesOf(world: World, dates: Event[], { venue }: Event, ticket: TicketType) {
  const isThere = (date: Event) => date.venue?.name === venue?.name && date.venue?.address === venue?.address;
  const twins = dates
    .filter(isThere)
    .flatMap(({ _id }) =>
      ticketTypesOf(world, _id).filter((twin) => seriesTicketIdOf(twin) === seriesTicketIdOf(ticket)),
    );
  const example = twins.findLast((twin) => twin.quantityAvailable) ?? twins.findLast((twin) => quantityLeft(twin));
  return quantityLeft(example ?? ticket);
}

/** Adds the dates that the rule has and the series lacks, as the template shows them and with all tickets. */
export function addMissingDates(world: World, series: Series) {
  const model = modelOf(world, series);
  const dates = datesOf(world, series._id);
  if (!model || !dates.length) return;
  const { timezone } = model.event;
  const template = templateOf(series.eventTemplate);
  const made = [...world.events.values()].filter(({ seriesId }) => seriesId === series._id).length; // deleted ones too
  const length = readClock(model.event.endUtc, timezone) - readClock(model.event.startUtc, timezone);
  const tickets = model.tickets.map((ticket) => ({
    ...ticket,
    quantityAvailable: placesOf(world, dates, model.event, ticket),
    quantityTaken: 0,
  }));
  for (const start of getAllDatesForSeries(series.eventTemplate.recurrence, series.timezone).slice(made)) {
    const day = formatDate(dateInZone(start, timezone), 'YYYY-MM-DD');
    const event: Event = {
      ...structuredClone(model.event),
      ...template,
      ...(template.flyer !== model.event.flyer && lookOfPicture(world, template.flyer)),
      _id: newObjectId(),
      url: freeSlug(`${series.url} ${day}`, world.events.values(), 'event'),
      hexUrl: newObjectId().slice(-8),
      status: series.status === 'draft' ? 'draft' : 'live',
      startUtc: start.toISOString(),
      endUtc: instantAtClock(readClock(start, timezone) + length, timezone),
    };
    world.events.set(event._id, event);
    for (const ticket of tickets) {
      const copy = { ...moveTicket(ticket, model.event, event), id: newObjectId(), eventId: event._id };
      world.ticketTypes.set(copy.id, copy);
    }
  }
}

/** How many events these are. The first date of a new series stands for all that are still being made. */
export const countEvents = (world: World, events: Event[]) =>
  events.reduce((count, { seriesId }) => {
    const series = world.series.get(seriesId ?? '');
    if (!series?.fillsAt) return count + 1;
    return count + getAllDatesForSeries(series.eventTemplate.recurrence, series.timezone).length;
  }, 0);

/** A new series is answered with its first date alone; the others follow a moment later. */
export function fillNewSeries(world: World) {
  for (const series of world.series.values()) {
    if (!series.fillsAt || series.fillsAt > now()) continue;
    series.fillsAt = undefined;
    addMissingDates(world, series);
  }
}
