import type { Account } from '../accounts/records';
import { roleIn } from '../groups/rights';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { eventById } from './events';
import type { Event } from './records';

/** Who looks at an event page: perhaps signed in, on a device that tells itself apart by an id of its own. */
export type Visitor = { account?: Account; deviceId?: string };

const keysOf = ({ _id }: Event, { account, deviceId }: Visitor) =>
  [account?._id, deviceId].filter(Boolean).map((who) => `${_id} ${who}`);

/** Tells whether the password is right, and remembers who knew it. */
export function tryPassword(world: World, event: Event, visitor: Visitor, password?: string) {
  if (!event.passwordEnabled) return true;
  if (event.password !== password) return false;
  for (const key of keysOf(event, visitor)) world.eventUnlocks.add(key);
  return true;
}

/** What lies behind an event's password is for those who have given it, and for the event's own team. */
export function isUnlocked(world: World, event: Event, visitor: Visitor) {
  const isTeam = !!visitor.account && !!roleIn(world, visitor.account._id, { event });
  return !event.passwordEnabled || isTeam || keysOf(event, visitor).some((key) => world.eventUnlocks.has(key));
}

export function unlockedEvent(world: World, eventId: Id, visitor: Visitor) {
  const event = eventById(world, eventId);
  if (!isUnlocked(world, event, visitor)) throw new Refusal('FORBIDDEN', 'This event is password-protected.');
  return event;
}
