import { getAllDatesForSeries, newObjectId, quantityLeft } from '@/domain';
import type { Event, TicketType } from '../events/records';
import { ticketTypesOf } from '../events/ticketTypes';
import type { Id } from '../ids';
import { type Instant, now } from '../instants';
import { lookOfPicture } from '../pictures/pictures';
import { freeSlug } from '../slugs';
import type { World } from '../world';
import type { Series } from './records';

const byStart = (a: Event, b: Event) => a.startUtc.localeCompare(b.startUtc);

export const datesOf = (world: World, seriesId?: Id) =>
  [...world.events.values()]
    .filter((event) => seriesId && event.seriesId === seriesId && event.status !== 'deleted')
    .sort(byStart);

export const laterDatesOf = (world: World, event: Event) =>
  datesOf(world, event.seriesId).filter(({ startUtc }) => startUtc > event.startUtc);

export const seriesTicketIdOf = ({ seriesTicketId, id }: TicketType) => seriesTicketId ?? id;

type Dated = Pick<Event, 'startUtc'>;

/** A ticket type as another date would sell it: its periods lie as far from that date's start. */
export function moveTicket(ticket: TicketType, from: Dated, to: Dated): TicketType {
  const distance = Date.parse(to.startUtc) - Date.parse(from.startUtc);
  const move = (instant: Instant | null) => instant && new Date(Date.parse(instant) + distance).toISOString();
  const { onSaleUtc, endSaleUtc, validity } = ticket;
  return {
    ...structuredClone(ticket),
    seriesTicketId: seriesTicketIdOf(ticket),
    onSaleUtc: move(onSaleUtc),
    endSaleUtc: move(endSaleUtc),
    validity: validity && { validAfter: move(validity.validAfter), validBefore: move(validity.validBefore) },
  };
}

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

/** Adds the dates that the rule has and the series lacks: the last one again, as the template shows it and with all its tickets. */
export function addMissingDates(world: World, series: Series) {
  const model = datesOf(world, series._id).at(-1);
  if (!model) return;
  const template = templateOf(series.eventTemplate);
  const made = [...world.events.values()].filter(({ seriesId }) => seriesId === series._id).length; // deleted ones too
  const length = Date.parse(model.endUtc) - Date.parse(model.startUtc);
  const tickets = ticketTypesOf(world, model._id);
  for (const start of getAllDatesForSeries(series.eventTemplate.recurrence, series.timezone).slice(made)) {
    const startUtc = start.toISOString();
    const event: Event = {
      ...structuredClone(model),
      ...template,
      ...(template.flyer !== model.flyer && lookOfPicture(world, template.flyer)),
      _id: newObjectId(),
      url: freeSlug(`${series.url} ${startUtc.slice(0, 10)}`, world.events.values(), 'event'),
      hexUrl: newObjectId().slice(-8),
      status: series.status === 'draft' ? 'draft' : 'live',
      startUtc,
      endUtc: new Date(start.getTime() + length).toISOString(),
    };
    world.events.set(event._id, event);
    for (const ticket of tickets) {
      const stock = { quantityAvailable: quantityLeft(ticket), quantityTaken: 0 };
      const own = { id: newObjectId(), eventId: event._id, ...stock };
      const copy = { ...moveTicket(ticket, model, event), ...own };
      world.ticketTypes.set(copy.id, copy);
    }
  }
}

/** A new series is answered with its first date alone; the others follow a moment later. */
export function fillNewSeries(world: World) {
  for (const series of world.series.values()) {
    if (!series.fillsAt || series.fillsAt > now()) continue;
    series.fillsAt = undefined;
    addMissingDates(world, series);
  }
}
