import type { Account } from '../accounts/records';
import type { Cart } from '../carts/records';
import { returnOwedMoney } from '../checkout/abandonedCarts';
import { endRequest } from '../checkout/approvals';
import { closeCart } from '../checkout/settle';
import { hasEnded } from '../events/events';
import { hasUnsettledMoney } from '../finance/balance';
import type { Group } from '../groups/records';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import { cancelTransfer } from '../transfers/answerTransfer';
import { makeOffersFor } from '../waitlist/makeOffers';
import { declineOffer, isActive, leaveWaitlist } from '../waitlist/waitlist';
import type { World } from '../world';
import { forgetPerson } from './forgetPerson';

function groupsOwnedAlone(world: World, accountId: Id) {
  const owners = world.memberships.filter(({ role, eventId }) => role === 'owner' && !eventId);
  return [...world.groups.values()].filter(({ _id }) => {
    const ownerIds = owners.flatMap((owner) => (owner.groupId === _id ? owner.accountId : []));
    return ownerIds.length > 0 && ownerIds.every((ownerId) => ownerId === accountId);
  });
}

const hasComingEvents = (world: World, group: Group) =>
  [...world.events.values()].some(
    (event) => event.groupId === group._id && event.status === 'live' && !hasEnded(event),
  );

/** Guests and money must not be left with an organization that nobody owns. */
function demandNothingOrphaned(world: World, accountId: Id) {
  for (const group of groupsOwnedAlone(world, accountId)) {
    const left = hasComingEvents(world, group)
      ? 'coming events'
      : hasUnsettledMoney(world, group) && 'money to pay out';
    if (left) throw new Refusal('CONFLICT', `You are the only owner of ${group.name}, which still has ${left}.`);
  }
}

const cartsOf = (world: World, accountId: Id, ...statuses: Cart['status'][]) =>
  [...world.carts.values()].filter((cart) => cart.accountId === accountId && statuses.includes(cart.status));

function returnTransfers(world: World, accountId: Id) {
  for (const transfer of world.transfers.values()) {
    if (transfer.status !== 'pending') continue;
    if (transfer.senderId === accountId) cancelTransfer(world, transfer);
    else if (transfer.recipientId === accountId) transfer.status = 'declined';
  }
}

/** Returns the ticket types whose queues have changed. */
function leaveWaitlists(world: World, accountId: Id) {
  const entries = [...world.waitlistEntries.values()].filter(
    (entry) => entry.accountId === accountId && isActive(entry),
  );
  for (const entry of entries) {
    if (entry.status === 'offered') declineOffer(world, entry);
    else leaveWaitlist(entry);
  }
  return entries.map(({ ticketTypeId }) => ticketTypeId);
}

/** An account's sessions end with it: a token holds only as long as its account exists. */
export async function deleteAccount(world: World, account: Account) {
  demandNothingOrphaned(world, account._id);
  const carts = cartsOf(world, account._id, 'open', 'closing');
  for (const cart of carts) await closeCart(world, cart);
  const hasJustPaid = carts.some(({ status }) => status === 'ordered');

  // While the payment provider took its time the account was in use: look again. From here on nothing waits.
  demandNothingOrphaned(world, account._id);
  const requests = cartsOf(world, account._id, 'requested');
  const isBuying = cartsOf(world, account._id, 'open', 'closing').length > 0;
  if (hasJustPaid || isBuying || requests.some(({ isBeingCharged }) => isBeingCharged)) {
    throw new Refusal('CONFLICT', 'A purchase of yours is still under way. Please try again in a minute.');
  }
  for (const cart of requests) endRequest(world, cart);
  returnTransfers(world, account._id);
  const queues = leaveWaitlists(world, account._id);
  forgetPerson(world, account);

  await makeOffersFor(world, queues);
  await returnOwedMoney(world);
}
