import {
  DEFAULT_VEXO_TRACKING_LINK,
  fullName,
  isTrackingLinkValueFromVexoMarketplace,
  VEXO_TRACKING_LINKS,
} from '@/domain';
import type { Account } from '../accounts/records';
import type { Event } from '../events/records';
import { type Actor, demand, may, roleIn } from '../groups/rights';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import { freeSlug } from '../slugs';
import type { World } from '../world';
import type { TrackingLink } from './records';
import { ordersOfEvents, revenueOf, ticketsSoldBy } from './sales';

/** The link for which a value in an address counts. */
function countsFor(value = '') {
  const plain = value.toLowerCase();
  return isTrackingLinkValueFromVexoMarketplace(plain) ? DEFAULT_VEXO_TRACKING_LINK : plain;
}

const linksOf = (world: World, eventId: Id) => world.trackingLinks.filter((link) => link.eventId === eventId);

/** A value that nobody has made counts for no link: anybody can write one into an address. */
export function countVisit(world: World, { _id: eventId }: Event, trackingLink?: string) {
  world.pageVisits.set(eventId, (world.pageVisits.get(eventId) ?? 0) + 1);
  const value = countsFor(trackingLink);
  const link = linksOf(world, eventId).find((known) => known.value === value);
  if (link) link.clicks += 1;
  else if (value === DEFAULT_VEXO_TRACKING_LINK)
    world.trackingLinks.push({ eventId, value, type: 'default', clicks: 1 });
}

/** A host's own link is there from the first question on, named after the host. */
function ensureHostLink(world: World, eventId: Id, host: Account) {
  const links = linksOf(world, eventId);
  if (links.some(({ accountId }) => accountId === host._id)) return;
  const taken = [...links.map(({ value }) => value), ...VEXO_TRACKING_LINKS].map((url) => ({ url }));
  const value = freeSlug(host.username ?? fullName(host), taken, 'host');
  world.trackingLinks.push({ eventId, value, type: 'host', accountId: host._id, clicks: 0 });
}

/** A host's own link comes first, and alone for one who may not see the event's sales. */
export function trackingLinksFor(world: World, actor: Actor, event: Event) {
  const host =
    actor.type === 'account' && roleIn(world, actor.account._id, { event }) === 'host' ? actor.account : undefined;
  if (host) ensureHostLink(world, event._id, host);
  else demand(world, actor, 'view_sales_analytics', { event });

  const all = linksOf(world, event._id);
  const own = all.filter(({ accountId }) => host && accountId === host._id);
  const others = may(world, actor, 'view_sales_analytics', { event }) ? all.filter((link) => !own.includes(link)) : [];
  const orders = ordersOfEvents(world, [event]);

  const withResults = (link: TrackingLink) => {
    const { value, clicks } = link;
    const sales = orders.filter(({ cartId = '' }) => countsFor(world.carts.get(cartId)?.trackingLink) === value);
    // The app lets a host share the first "host" link, which must never be a colleague's.
    const type = host && link.type === 'host' && !own.includes(link) ? 'custom' : link.type;
    return { value, type, clicks, ticketsSold: ticketsSoldBy(sales), revenue: revenueOf(sales) };
  };
  const shown = [...own, ...others].map(withResults);
  return {
    trackingLinks: shown.filter(({ type }) => type !== 'textBlast'),
    textBlasts: shown.filter(({ type }) => type === 'textBlast'),
  };
}

/** `value` is in lower case. */
export function createTrackingLink(world: World, { _id: eventId }: Event, value: string) {
  if (isTrackingLinkValueFromVexoMarketplace(value))
    throw new Refusal('BAD_REQUEST', 'That name is reserved. Please choose another.');
  if (linksOf(world, eventId).some((link) => link.value === value)) {
    throw new Refusal('CONFLICT', 'That tracking link already exists.');
  }
  world.trackingLinks.push({ eventId, value, type: 'custom', clicks: 0 });
  return value;
}
