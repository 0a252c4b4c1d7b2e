/*
 * Adds up the figures an organizer sees, for one event or for all dates of a series. Both ways
 * collect the orders through ordersOfEvents and count them with the shared helpers from sales, so
 * revenue and tickets mean the same in each. Page visits are kept apart from orders, by event id,
 * and count as 0 where none were recorded.
 */
import { subDays } from 'date-fns';
import { dateInZone, formatDate, pluralize } from '@/domain';
import type { Event } from '../events/records';
import { groupById } from '../groups/groups';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import type { Order } from '../orders/records';
import { datesOf } from '../series/dates';
import { findSeries } from '../series/series';
import type { World } from '../world';
import { admissionsOf, ordersOfEvents, revenueOf, sum, ticketsSoldBy } from './sales';

export function eventAnalytics(world: World, event: Event) {
  const orders = ordersOfEvents(world, [event]);
  return {
    totalTickets: admissionsOf(orders).length,
    revenue: revenueOf(orders),
    pageVisits: world.pageVisits.get(event._id) ?? 0,
    currency: groupById(world, event.groupId).currency,
    lastWeek: lastWeek(orders, event.timezone),
  };
}

/** Seven days as the event's own clock counts them. Each comes as its noon in UTC. */
function lastWeek(orders: Order[], timezone: string) {
  // Today and each order's day are both taken in the event's timezone and then compared as plain
  // text, so the server's own timezone must not slip in on either side.
  const today = dateInZone(Date.now(), timezone);
  const dayOf = (date: Date) => formatDate(date, 'YYYY-MM-DD');
  const placed = orders.map((order) => ({ order, day: dayOf(dateInZone(order.createdAt, timezone)) }));

  // Oldest day first, today last. A day without sales still gets its entry, so there are seven at
  // all times.
  return [6, 5, 4, 3, 2, 1, 0].map((daysAgo) => {
    const day = dayOf(subDays(today, daysAgo));
    const ofDay = placed.flatMap((sale) => (sale.day === day ? [sale.order] : []));
    return { date: `${day}T12:00:00.000Z`, revenue: revenueOf(ofDay), ticketsSold: ticketsSoldBy(ofDay) };
  });
}

/**
 * The type below is derived from this list, and the record in seriesFigures must have an entry for
 * each name, so a new figure is added in both places.
 */
export const SERIES_FIGURES = ['msePageVisits', 'mseConversion', 'mseTickets', 'mseRevenue'] as const;
type SeriesFigure = (typeof SERIES_FIGURES)[number];

type CrossSection = {
  title: string;
  mainValue?: { type: 'currency' | 'percentage' | 'count'; value?: number; currency?: string };
  label?: string;
};

/** What all dates of a series have sold together. */
export function seriesFigures(
  world: World,
  actor: Actor,
  { mseId, dataPoints }: { mseId: Id; dataPoints: SeriesFigure[] },
) {
  // The series is looked up first because the right is demanded in the group that owns it.
  const { groupId } = findSeries(world, { id: mseId });
  demand(world, actor, 'view_multi_session_analytics', { groupId });

  const dates = datesOf(world, mseId);
  const orders = ordersOfEvents(world, dates);
  const visits = sum(dates.map(({ _id }) => world.pageVisits.get(_id) ?? 0));
  // Only orders that came from a cart and were not tapped to pay can stem from a page visit. The
  // conversion has one decimal: 37 such orders from 800 visits give 1000 * 37 / 800 = 46.25,
  // rounded to 46, so 4.6 percent. Without visits it is 0 and nothing is divided.
  const ordersFromPages = orders.filter(({ cartId, isTapToPayOrder }) => cartId && !isTapToPayOrder).length;
  const label = `Across ${dates.length} ${pluralize('event', dates.length)}`;

  const figures: Record<SeriesFigure, CrossSection> = {
    mseRevenue: {
      title: 'Revenue',
      mainValue: { type: 'currency', value: revenueOf(orders), currency: groupById(world, groupId).currency },
      label: 'After discounts and refunds, without fees and taxes',
    },
    mseTickets: { title: 'Tickets Sold', mainValue: { type: 'count', value: admissionsOf(orders).length }, label },
    msePageVisits: { title: 'Page Visits', mainValue: { type: 'count', value: visits }, label },
    mseConversion: {
      title: 'Conversion',
      mainValue: { type: 'percentage', value: visits && Math.round((1000 * ordersFromPages) / visits) / 10 },
      label: 'Visits that became an order',
    },
  };
  // Answers in the order asked for, and a figure asked for twice comes twice.
  return dataPoints.map((type) => ({ type, ...figures[type] }));
}
