import type { Account } from '../accounts/records';
import type { World } from '../world';
import { addOrder, tickets } from './addOrder';
import { crowd } from './crowd';

/** Each of these people has an order of these tickets. They came one by one, hours apart. */
export function addCrowd(world: World, url: string, people: Pick<Account, '_id'>[], counts: Record<string, number>) {
  return people.map(({ _id: accountId }, index) =>
    addOrder(world, { accountId, ...tickets(url, counts), hoursEarlier: 3 * (people.length - index) }),
  );
}

export function addGuests(world: World) {
  addCrowd(world, 'neon-harbour', crowd.slice(0, 58), { General: 2 });
  addCrowd(world, 'paper-lanterns', crowd.slice(20, 44), { 'Both days': 1 });
  addCrowd(world, 'secret-garden', crowd.slice(5, 17), { 'Dinner and dancing': 2 });
  addCrowd(world, 'last-call', crowd.slice(30, 54), { 'Standing room': 2 });
  addCrowd(world, 'velvet-hour', crowd.slice(10, 38), { Stalls: 2 });
  addCrowd(world, 'back-room', crowd.slice(44, 70), { 'Front room': 2 });
  addCrowd(world, 'rooftop-rsvp', crowd.slice(8, 41), { RSVP: 1 });
  addCrowd(world, 'by-request', crowd.slice(50, 61), { Request: 1 });
  addCrowd(world, 'tuesday-jazz', crowd.slice(2, 15), { 'Bar seat': 2 });
  addCrowd(world, 'last-new-year', crowd.slice(60, 63), { 'All night': 1 });
  addCrowd(world, 'warehouse-tba', crowd.slice(34, 62), { 'First release': 1 });
}
