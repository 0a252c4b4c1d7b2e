import { addDays } from 'date-fns';
import { eventById } from '../../events/events';
import { minutesBefore } from '../../instants';
import type { World } from '../../world';
import { instant } from '../dates';
import { catalogueRows } from '../events/catalogue';
import { accountIdOf, sampleId } from '../ids';
import { addCart, addOrder, tickets } from './addOrder';

const [ada, ben, cleo, dan, vera, henry, petra] = ['ada', 'ben', 'cleo', 'dan', 'vera', 'henry', 'petra'].map(
  accountIdOf,
);

export function addOrders(world: World) {
  addPromoCodes(world);
  addOrder(world, { accountId: ada, ...tickets('neon-harbour', { General: 2, VIP: 1 }), promoCode: 'TEN' });
  addOrder(world, { accountId: ada, ...tickets('rooftop-rsvp', { RSVP: 1 }) });
  addRequest(world);
  addMoneyMatters(world);
  addRegular(world);
}

function addPromoCodes(world: World) {
  const eventId = sampleId('event', 'neon-harbour');
  world.promoCodes.push(
    { eventId, code: 'TEN', percentOff: 10 },
    { eventId, code: 'LAST', percentOff: 25, maxUses: 1 },
    { eventId, code: 'OLD', percentOff: 50, expiresAt: instant(addDays(new Date(), -2)) },
    { eventId, code: 'ALLFREE', percentOff: 100 },
  );
}

/** Ben asks to come, and waits. */
function addRequest(world: World) {
  const request = addCart(world, { accountId: ben, ...tickets('by-request', { RSVP: 1 }) });
  Object.assign(request, { status: 'requested', requestedAt: request.createdAt });
  request.answers[sampleId('question', 'by-request song')] = { answer: 'Anything by Odette Marlowe' };
}

/** Cleo pays in instalments and gets money back. */
function addMoneyMatters(world: World) {
  const dinner = addOrder(world, { accountId: cleo, ...tickets('last-call', { 'Seat at the long table': 1 }) });
  const third = dinner.price.total / 3;
  const lastDay = minutesBefore(eventById(world, dinner.eventId).startUtc, 12 * 60);
  dinner.instalments = [
    { dueAt: instant(addDays(dinner.createdAt, -30)), status: 'paid', sum: third },
    { dueAt: dinner.createdAt, status: 'paid', sum: third },
    { dueAt: lastDay, status: 'upcoming', sum: third },
  ];

  const newYear = addOrder(world, { accountId: cleo, ...tickets('last-new-year', { 'All night': 2 }) });
  newYear.tickets[1].refundedAt = newYear.createdAt;
  newYear.refunded = newYear.tickets[1].price;

  const storm = addOrder(world, { accountId: cleo, ...tickets('storm-tide', { Entry: 2 }) });
  for (const ticket of storm.tickets) {
    ticket.cancelledAt = storm.createdAt;
    ticket.refundedAt = storm.createdAt;
  }
  storm.refunded = storm.price.total;
  const event = world.events.get(storm.eventId);
  if (event) event.status = 'deleted';

  addOrder(world, { accountId: cleo, ...tickets('quiet-plain', { Entry: 1 }) });
}

const UPCOMING_ORDERS = 27;

/** Dan has been everywhere, and will be. Vera was there too, and Ada now and then. */
function addRegular(world: World) {
  const places = catalogueRows.filter(([url]) => url !== 'storm-tide').map(([url, , , days]) => ({ url, days }));
  const upcoming = places.filter(({ days }) => days > 0);
  const past = places.filter(({ days }) => days < 0);
  for (let index = 0; index < UPCOMING_ORDERS; index += 1) {
    const { url } = upcoming[index % upcoming.length];
    addOrder(world, { accountId: dan, ...tickets(url, { Entry: 1 + (index % 3) }), copy: index });
  }
  addOrder(world, { accountId: dan, ...tickets('secret-garden', { 'Dancing only': 2 }) });
  for (const { url } of past) {
    for (const accountId of [dan, vera]) addOrder(world, { accountId, ...tickets(url, { Entry: 1 }) });
  }
  for (const url of ['soup-kitchen-disco', 'night-market', 'roller-hearts']) {
    addOrder(world, { accountId: ada, ...tickets(url, { Entry: 1 }) });
  }
  for (const accountId of [henry, petra]) addOrder(world, { accountId, ...tickets(past[0].url, { Entry: 1 }) });
}
