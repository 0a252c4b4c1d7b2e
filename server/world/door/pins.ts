import { randomInt } from 'node:crypto';
import { newObjectId, type PermissionKey, readCode } from '@/domain';
import { eventById } from '../events/events';
import type { ScannerPin } from '../groups/records';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import { minutesFromNow, now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';

/** Letters and digits without those that people take for one another. */
const SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const LENGTH = 6;

/** A device names itself and can change its name, so all of them together have a limit too. */
const WRONG_TRIES = { minutes: 5, perDevice: 10, inAll: 1000 };

const pinView = ({ _id, pin, sentTo }: ScannerPin) => ({ _id, pin, sentTo });

const findPin = (world: World, text: string) => [...world.scannerPins.values()].find(({ pin }) => pin === text);

function managedEvent(world: World, actor: Actor, key: PermissionKey, eventId: Id) {
  const event = eventById(world, eventId);
  demand(world, actor, key, { event });
  return event;
}

export function pinsOf(world: World, actor: Actor, eventId: Id) {
  managedEvent(world, actor, 'view_ticket_scan_pins', eventId);
  return [...world.scannerPins.values()].filter((pin) => pin.eventId === eventId).map(pinView);
}

export function createPin(world: World, actor: Actor, eventId: Id) {
  const { groupId } = managedEvent(world, actor, 'edit_ticket_scan_pins', eventId);
  let pin: string;
  do pin = Array.from({ length: LENGTH }, () => SIGNS[randomInt(SIGNS.length)]).join('');
  while (findPin(world, pin));
  const record: ScannerPin = { _id: newObjectId(), pin, groupId, eventId, sentTo: [] };
  world.scannerPins.set(record._id, record);
  return pinView(record);
}

/** A token is good only while its PIN exists, so this signs out everybody who uses it. */
export function removePin(world: World, actor: Actor, { eventId, pinId }: { eventId: Id; pinId: Id }) {
  managedEvent(world, actor, 'edit_ticket_scan_pins', eventId);
  if (world.scannerPins.get(pinId)?.eventId === eventId) world.scannerPins.delete(pinId);
}

export function tryPin(world: World, pincode: string, deviceId?: string): ScannerPin {
  const since = minutesFromNow(-WRONG_TRIES.minutes);
  world.wrongPinTries = world.wrongPinTries.filter(({ at }) => at > since);
  const ownTries = world.wrongPinTries.filter((wrong) => wrong.deviceId === deviceId);
  if (ownTries.length >= WRONG_TRIES.perDevice || world.wrongPinTries.length >= WRONG_TRIES.inAll) {
    throw new Refusal('TOO_MANY_REQUESTS', 'Too many wrong codes. Please try again in a few minutes.');
  }
  const pin = findPin(world, readCode(pincode).toUpperCase());
  if (pin) return pin;
  world.wrongPinTries.push({ deviceId, at: now() });
  throw new Refusal('NOT_FOUND', "That code doesn't open any event.");
}
