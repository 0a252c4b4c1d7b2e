import { keepWallClock, readClock, ticketIsSoldOut } from '@/domain';
import { hasEnded } from '../events/events';
import type { Event } from '../events/records';
import { ticketsSold } from '../guests/guests';
import { type Instant, now } from '../instants';
import { type Rank, ranked } from '../pages';
import { advertisedTickets, lowestPrice } from '../tickets/tickets';
import type { World } from '../world';
import { type Area, isInArea } from './area';

type Price = number | 'infinity';
export type EventFilter = Partial<{
  start: Instant;
  end: Instant;
  /** The time zone of whoever chose the days. */
  timezone: string;
  minPrice: Price;
  maxPrice: Price;
  area: Area;
}>;

/** Whether strangers may come across an event: no draft, not behind a password, and with "Show on Explore" on. */
export const isPublic = (event: Event) =>
  event.status === 'live' && !event.passwordEnabled && event.displayOnThirdPartySites;

/** Every public event that has not ended, with all the dates of a series. */
const listedEvents = (world: World) =>
  [...world.events.values()].filter((event) => isPublic(event) && !hasEnded(event));

/** The cheapest ticket, fees included. */
export const priceOf = (world: World, event: Event) => lowestPrice(event, advertisedTickets(world, event)) ?? 0;

/** A series is one card: its next date that still has tickets, else its next, else its last. */
export function oneDatePerSeries(world: World, events: Event[]) {
  const rankOf = (event: Event): Rank => {
    const start = Date.parse(event.startUtc);
    return hasEnded(event)
      ? [2, -start]
      : [Number(advertisedTickets(world, event).every((ticket) => ticketIsSoldOut(ticket, new Date()))), start];
  };
  const dates = ranked(
    events.filter(({ seriesId }) => seriesId),
    rankOf,
  );
  return events.filter((event) => !event.seriesId || event === dates.find((date) => date.seriesId === event.seriesId));
}

/** The editors' choices first, then what sells, then what comes soonest. */
export const trendingRank = (world: World, event: Event): Rank => {
  const spot = world.spotlights.findIndex((id) => id === event._id || id === event.seriesId);
  return [spot < 0 ? world.spotlights.length : spot, -ticketsSold(world, event._id), Date.parse(event.startUtc)];
};

const amount = (price: Price) => (price === 'infinity' ? Number.POSITIVE_INFINITY : price);

const HOUR = 3_600_000;

/** Tells whether an event belongs to the chosen days, or to what is left of them. */
function windowOf({ start, end, timezone }: EventFilter) {
  const beginsWithDay = !!start && !!timezone && readClock(start, timezone) % (24 * HOUR) === 0;
  // Days are those of the event's own calendar: who looks from Berlin for a Saturday in New York means the one there.
  const thereAt = (instant: Instant, event: Event) =>
    Date.parse(!timezone || timezone === event.timezone ? instant : keepWallClock(instant, timezone, event.timezone));

  return (event: Event) => {
    const [starts, ends] = [Date.parse(event.startUtc), Date.parse(event.endUtc)];
    const from = beginsWithDay ? thereAt(start, event) : Date.parse(start ?? now());
    const to = end ? thereAt(end, event) : Number.POSITIVE_INFINITY;
    // A screen that stays open keeps sending the `start` with which it opened, so the present time counts as well.
    if (Math.max(starts, from, Date.now()) > to) return false;
    // A party of the night before is no part of a chosen day; a festival that goes on is.
    return ends > from + (beginsWithDay && starts < from ? 12 * HOUR : 0);
  };
}

/** The cards of a feed, in the order of the trend. */
export function findEvents(world: World, filter: EventFilter = {}) {
  const { minPrice = 0, maxPrice = 'infinity', area } = filter;
  const isInWindow = windowOf(filter);
  const found = listedEvents(world).filter((event) => {
    if ((area && !isInArea(event, area)) || !isInWindow(event)) return false;
    const price = priceOf(world, event);
    return amount(minPrice) <= price && price <= amount(maxPrice);
  });
  return ranked(oneDatePerSeries(world, found), (event) => trendingRank(world, event));
}
