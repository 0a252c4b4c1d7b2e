import { isSamePassword } from '@/domain';
import type { Account } from '../accounts/records';
import { holdingCarts } from '../carts/holdings';
import { eventById } from '../events/events';
import type { Event } from '../events/records';
import { roleIn } from '../groups/rights';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { isGoing } from './guests';

/** Who looks at an event page: perhaps signed in, on a device that tells itself apart by an id of its own. */
export type Visitor = { account?: Account; deviceId?: string };

const keysOf = ({ _id }: Event, { account, deviceId }: Visitor) =>
  [account?._id, deviceId].filter(Boolean).map((who) => `${_id} ${who}`);

/** Whoever holds tickets, also in a cart, a request or an offer, is never asked, and neither is the event's own team. */
const needsNoPassword = (world: World, event: Event, { account }: Visitor) =>
  !event.passwordEnabled ||
  (!!account &&
    (!!roleIn(world, account._id, { event }) ||
      isGoing(world, event._id, account._id) ||
      holdingCarts(world, event._id).some(({ accountId }) => accountId === account._id) ||
      hasOffer(world, event._id, account._id)));

const hasOffer = (world: World, eventId: Id, accountId: Id) =>
  [...world.waitlistEntries.values()].some(
    (entry) => entry.eventId === eventId && entry.accountId === accountId && entry.status === 'offered',
  );

/** Tells whether the page opens, and remembers who knew its password. */
export function tryPassword(world: World, event: Event, visitor: Visitor, password?: string) {
  if (needsNoPassword(world, event, visitor)) return true;
  if (!isSamePassword(password, event.password)) return false;
  for (const key of keysOf(event, visitor)) world.eventUnlocks.add(key);
  return true;
}

/** What lies behind an event's password is for those who have given it, or need not. */
export const isUnlocked = (world: World, event: Event, visitor: Visitor) =>
  needsNoPassword(world, event, visitor) || keysOf(event, visitor).some((key) => world.eventUnlocks.has(key));

export function unlockedEvent(world: World, eventId: Id, visitor: Visitor) {
  const event = eventById(world, eventId);
  if (!isUnlocked(world, event, visitor)) throw new Refusal('FORBIDDEN', 'This event is password-protected.');
  return event;
}
