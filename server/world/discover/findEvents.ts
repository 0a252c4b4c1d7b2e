import { ticketIsSoldOut } from '@/domain';
import { hasEnded } from '../events/events';
import type { Event } from '../events/records';
import { ticketsSold } from '../guests/guests';
import { type Instant, now } from '../instants';
import { type Rank, ranked } from '../pages';
import { lowestPrice, publicTickets } from '../tickets/tickets';
import type { World } from '../world';
import { type Area, isInArea } from './area';

type Price = number | 'infinity';
export type EventFilter = { start?: Instant; end?: Instant; minPrice?: Price; maxPrice?: Price; area?: Area };

/** Whether strangers may come across an event: no draft, not behind a password, and with "Show on Explore" on. */
export const isPublic = (event: Event) =>
  event.status === 'live' && !event.passwordEnabled && event.displayOnThirdPartySites;

/** Every public event that has not ended, with all the dates of a series. */
const listedEvents = (world: World) =>
  [...world.events.values()].filter((event) => isPublic(event) && !hasEnded(event));

/** The cheapest ticket, fees included. */
export const priceOf = (world: World, event: Event) => lowestPrice(event, publicTickets(world, event)) ?? 0;

/** A series is one card: its next date that still has tickets, else its next, else its last. */
export function oneDatePerSeries(world: World, events: Event[]) {
  const rankOf = (event: Event): Rank => {
    const start = Date.parse(event.startUtc);
    return hasEnded(event)
      ? [2, -start]
      : [Number(publicTickets(world, event).every((ticket) => ticketIsSoldOut(ticket, new Date()))), start];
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

/** The cards of a feed, in the order of the trend. An event that is running at any time of the window is inside it. */
export function findEvents(world: World, { start, end, minPrice = 0, maxPrice = 'infinity', area }: EventFilter = {}) {
  // A screen that stays open keeps asking from the moment at which it opened, but what is over stays out.
  const from = Math.max(Date.parse(start ?? now()), Date.now());
  const to = end ? Date.parse(end) : Number.POSITIVE_INFINITY;
  const found = listedEvents(world).filter((event) => {
    if (Date.parse(event.endUtc) <= from || Math.max(Date.parse(event.startUtc), from) > to) return false;
    if (area && !isInArea(event, area)) return false;
    const price = priceOf(world, event);
    return amount(minPrice) <= price && price <= amount(maxPrice);
  });
  return ranked(oneDatePerSeries(world, found), (event) => trendingRank(world, event));
}
