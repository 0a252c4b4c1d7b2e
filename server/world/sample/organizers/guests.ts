import type { Account } from '../../accounts/records';
import type { World } from '../../world';
import { crowd } from '../crowd';
import { accountIdOf } from '../ids';
import { addOrder, checkIn, tickets } from '../orders/addOrder';

/** Each of these people has an order of these tickets. They came one by one, hours apart. */
export function addCrowd(world: World, url: string, people: Pick<Account, '_id'>[], counts: Record<string, number>) {
  return people.map(({ _id: accountId }, index) =>
    addOrder(world, { accountId, ...tickets(url, counts), hoursEarlier: 3 * (people.length - index) }),
  );
}

export function addGuests(world: World) {
  addNeonHarbour(world);
  addCrowd(world, 'paper-lanterns', crowd.slice(20, 44), { 'Both days': 1 });
  addCrowd(world, 'secret-garden', crowd.slice(5, 17), { 'Dinner and dancing': 2 });
  addCrowd(world, 'last-call', crowd.slice(30, 54), { 'Standing room': 2 });
  addCrowd(world, 'velvet-hour', crowd.slice(10, 38), { Stalls: 2 });
  addCrowd(world, 'back-room', crowd.slice(44, 70), { 'Front room': 2 });
  addCrowd(world, 'rooftop-rsvp', crowd.slice(8, 41), { RSVP: 1 });
  addCrowd(world, 'by-request', crowd.slice(50, 61), { RSVP: 1 });
  addCrowd(world, 'tuesday-jazz', crowd.slice(2, 15), { 'Bar seat': 2 });
  addCrowd(world, 'last-new-year', crowd.slice(60, 63), { 'All night': 1 });
  addCrowd(world, 'warehouse-tba', crowd.slice(34, 62), { 'First release': 1 });
  addCrowd(world, 'day-shift', crowd.slice(12, 30), { Entry: 1 });
  // One ticket short of the 2,000 that open instant payouts.
  addCrowd(world, 'shoreline', crowd.slice(0, 39), { Entry: 50 });
  addCrowd(world, 'shoreline', crowd.slice(39, 40), { Entry: 49 });
}

/** The orders that door staff practise on. */
const AT_THE_DOOR: Record<string, Record<string, number>> = {
  'tess-oconnor': { General: 1 },
  'theo-papadakis': { General: 2 },
  'tariq-aziz': { General: 3 },
  'tomas-rivera': { General: 1, 'Morning after': 1, Soundcheck: 1 },
};

/** With the sample people's own orders: 60 guests and 120 tickets, five of which are in. */
function addNeonHarbour(world: World) {
  const others = crowd
    .slice(0, 55)
    .filter(({ username = '' }) => username !== 'malik-johnson' && !AT_THE_DOOR[username]);
  addCrowd(world, 'neon-harbour', others.slice(0, -3), { General: 2 });
  addCrowd(world, 'neon-harbour', others.slice(-3), { General: 1 });

  const orderOf = (handle: string, counts: Record<string, number>) =>
    addOrder(world, { accountId: accountIdOf(handle), ...tickets('neon-harbour', counts) });
  const [, , partlyIn] = Object.entries(AT_THE_DOOR).map(([handle, counts]) => orderOf(handle, counts));
  checkIn(partlyIn.tickets.slice(0, 2));
  orderOf('vera', { General: 1 });
  orderOf('petra', { General: 1 });

  const walkUp = orderOf('walk-up', { General: 2 });
  world.carts.delete(walkUp.cartId ?? '');
  Object.assign(walkUp, { accountId: undefined, cartId: undefined, isTapToPayOrder: true });
  checkIn(walkUp.tickets);
}
