import { newObjectId } from '@/domain';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { PrivateGuest } from './records';

type Entry = Omit<PrivateGuest, 'eventId' | 'addedBy' | 'checkedInBy'>;

const guestsOf = (world: World, eventId: Id) => world.privateGuests.filter((guest) => guest.eventId === eventId);

export const privateGuestList = (world: World, eventId: Id): Entry[] =>
  guestsOf(world, eventId).map(({ eventId: _, addedBy, checkedInBy, ...entry }) => entry);

/** Finds all of these guests, or refuses. */
function find(world: World, eventId: Id, ids: Id[]) {
  const guests = guestsOf(world, eventId);
  return ids.map((id) => {
    const guest = guests.find(({ _id }) => _id === id);
    if (!guest) throw new Refusal('NOT_FOUND', 'That guest is no longer on the list.');
    return guest;
  });
}

/** A request that is repeated with its id adds nobody twice. If the name was changed since, it means somebody else. */
export function addPrivateGuests(world: World, eventId: Id, entries: Omit<Entry, '_id'>[], requestId?: string) {
  const known = guestsOf(world, eventId).filter(({ addedBy }) => requestId && addedBy === requestId);
  const added = entries.filter(
    ({ name, additionalGuests }) =>
      !known.some((guest) => guest.name === name && guest.additionalGuests === additionalGuests),
  );
  world.privateGuests.unshift(...added.map((entry) => ({ ...entry, _id: newObjectId(), eventId, addedBy: requestId })));
}

/**
 * Returns the guests whom another door had let in before: of two doors only one lets them in. A door that repeats its
 * own call gets none of them back, as it has not had its first answer.
 */
export function updatePrivateGuests(world: World, eventId: Id, entries: Entry[], deviceId?: string) {
  const ids = entries.map(({ _id }) => _id);
  const alreadyInIds: Id[] = [];
  for (const [index, guest] of find(world, eventId, ids).entries()) {
    const isIn = guest.isCheckedIn && entries[index].isCheckedIn;
    if (isIn && guest.checkedInBy !== deviceId) alreadyInIds.push(guest._id);
    Object.assign(guest, entries[index], { checkedInBy: isIn ? guest.checkedInBy : deviceId });
  }
  return alreadyInIds;
}

export function removePrivateGuests(world: World, eventId: Id, ids: Id[]) {
  const removed = find(world, eventId, ids);
  world.privateGuests = world.privateGuests.filter((guest) => !removed.includes(guest));
}
