import { newObjectId } from '@/domain';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { PrivateGuest } from './records';

type Entry = Omit<PrivateGuest, 'eventId'>;

const guestsOf = (world: World, eventId: Id) => world.privateGuests.filter((guest) => guest.eventId === eventId);

export const privateGuestList = (world: World, eventId: Id): Entry[] =>
  guestsOf(world, eventId).map(({ eventId: _, ...entry }) => entry);

/** All of them, or a refusal. */
function find(world: World, eventId: Id, ids: Id[]) {
  const guests = guestsOf(world, eventId);
  return ids.map((id) => {
    const guest = guests.find(({ _id }) => _id === id);
    if (!guest) throw new Refusal('NOT_FOUND', 'That guest is no longer on the list.');
    return guest;
  });
}

export function addPrivateGuests(world: World, eventId: Id, entries: Omit<Entry, '_id'>[]) {
  world.privateGuests.unshift(...entries.map((entry) => ({ ...entry, _id: newObjectId(), eventId })));
}

export function updatePrivateGuests(world: World, eventId: Id, entries: Entry[]) {
  const ids = entries.map(({ _id }) => _id);
  for (const [index, guest] of find(world, eventId, ids).entries()) Object.assign(guest, entries[index]);
}

export function removePrivateGuests(world: World, eventId: Id, ids: Id[]) {
  const removed = find(world, eventId, ids);
  world.privateGuests = world.privateGuests.filter((guest) => !removed.includes(guest));
}
