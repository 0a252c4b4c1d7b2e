import { createHash } from 'node:crypto';
import { encodeAffiliateReferral, getWebOrigins, newObjectId } from '@/domain';
import { hostName } from '../events/events';
import type { Event } from '../events/records';
import { groupById } from '../groups/groups';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { shareOf } from './earnings';
import type { Affiliation } from './records';

const linkOf = (event: Event, { code }: Affiliation) =>
  `${getWebOrigins().production}/e/${event.url}?${encodeAffiliateReferral(code)}`;

function payeeOf(world: World, accountId: Id) {
  const payee = world.sharecutPayees.get(accountId) ?? { connectId: `acct_${newObjectId()}`, payoutsEnabled: false };
  world.sharecutPayees.set(accountId, payee);
  return payee;
}

/** Makes a person's link to an event, once. Whoever buys through it earns that person a share. */
export function affiliate(world: World, event: Event, accountId: Id): Affiliation {
  if (event.status !== 'live' || !event.publicSharecutOffer) {
    throw new Refusal('CONFLICT', 'This event has no Sharecut offer.');
  }
  const code = createHash('sha256').update(`${event._id} ${accountId}`).digest('hex').slice(0, 12);
  const affiliation = world.affiliations.get(code) ?? { code, accountId, eventId: event._id, clicks: 0 };
  world.affiliations.set(code, affiliation);
  payeeOf(world, accountId);
  return affiliation;
}

export const sharecutLink = (world: World, event: Event, accountId: Id) =>
  linkOf(event, affiliate(world, event, accountId));

type SharecutEligibility = { connectId?: string; payoutsEnabled: boolean };

export function sharecutEligibility(world: World, accountId: Id): SharecutEligibility {
  const payee = world.sharecutPayees.get(accountId);
  return { connectId: payee?.connectId, payoutsEnabled: payee?.payoutsEnabled ?? false };
}

export function connectDebitCard(world: World, accountId: Id) {
  payeeOf(world, accountId).payoutsEnabled = true;
}

/** A code counts for its own event only. */
export function countSharecutClick(world: World, eventId: Id, code = '') {
  const affiliation = world.affiliations.get(code);
  if (affiliation?.eventId === eventId) affiliation.clicks += 1;
}

/** What was bought through a link and not given back, order by order. Nobody earns on their own tickets. */
function salesOf(world: World, { code, eventId, accountId }: Affiliation) {
  return [...world.carts.values()]
    .filter((cart) => cart.affiliatePublicId === code && cart.eventId === eventId && cart.accountId !== accountId)
    .flatMap(({ orderId }) => (orderId && world.orders.get(orderId)) || [])
    .filter((order) => !order.withdrawnAt)
    .map(({ tickets, price }) => {
      const kept = tickets.filter((ticket) => !ticket.refundedAt && !ticket.cancelledAt);
      const worth = kept.reduce((sum, ticket) => sum + ticket.price, 0);
      return { tickets: kept.length, paid: Math.max(worth - price.discount, 0) };
    });
}

/** A person's links, the newest first. `totalSales` is what they have earned. */
export function affiliationsOf(world: World, accountId: Id) {
  return [...world.affiliations.values()].reverse().flatMap((affiliation) => {
    const event = world.events.get(affiliation.eventId);
    if (affiliation.accountId !== accountId || !event) return [];
    const group = groupById(world, event.groupId);
    const sales = salesOf(world, affiliation);
    return {
      id: affiliation.code,
      eventId: event._id,
      eventUrl: event.url,
      eventName: event.name,
      groupName: hostName(event, group),
      flyer: event.flyer,
      link: event.status === 'live' ? linkOf(event, affiliation) : undefined,
      clicks: affiliation.clicks,
      ticketsSold: sales.reduce((sum, { tickets }) => sum + tickets, 0),
      totalSales: sales.reduce((sum, sale) => sum + shareOf(event.publicSharecutOffer ?? '', sale), 0) / 100,
      currency: group.currency,
    };
  });
}
