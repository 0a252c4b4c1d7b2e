import { groupById } from '../groups/groups';
import type { Id } from '../ids';
import { now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { Event } from './records';

type Priced = { price: number };

export const hasPaidTicket = (tickets: Priced[]) => tickets.some(({ price }) => price > 0);

export function checkCanSell(world: World, groupId: Id, tickets: Priced[]) {
  if (hasPaidTicket(tickets) && !groupById(world, groupId).canAcceptPayments)
    throw new Refusal('CONFLICT', 'Please enable ticket sales for your organization before you sell paid tickets.');
}

export function checkCanGoLive(
  world: World,
  { groupId, endUtc }: Pick<Event, 'groupId' | 'endUtc'>,
  tickets: Priced[],
) {
  if (endUtc <= now()) throw new Refusal('BAD_REQUEST', 'An event that is over cannot go live.');
  checkCanSell(world, groupId, tickets);
}
