import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { Account } from './records';

export const follows = (world: World, followerId: Id | undefined, followedId: Id) =>
  world.accountFollows.some((follow) => follow.followerId === followerId && follow.followedId === followedId);

export function followAccounts(world: World, followerId: Id, accountIds: Id[]) {
  if (accountIds.some((id) => id === followerId || !world.accounts.has(id))) {
    throw new Refusal('NOT_FOUND', "We couldn't find that account.");
  }
  for (const followedId of accountIds) {
    if (!follows(world, followerId, followedId)) world.accountFollows.push({ followerId, followedId });
  }
}

export function unfollowAccount(world: World, followerId: Id, followedId: Id) {
  world.accountFollows = world.accountFollows.filter(
    (follow) => follow.followerId !== followerId || follow.followedId !== followedId,
  );
}

/** The people of an address book who have signed up. The addresses are not kept. */
export function accountsInContacts(world: World, viewer: Account, book: { emails: string[]; phoneNumbers: string[] }) {
  const addresses = new Set([...book.emails.map((email) => email.trim().toLowerCase()), ...book.phoneNumbers]);
  addresses.delete(''); // what an account without a phone or an e-mail holds
  return [...world.accounts.values()]
    .filter(({ _id, confirmed }) => confirmed && _id !== viewer._id)
    .filter(({ email, phone }) => addresses.has(email) || addresses.has(phone))
    .map(({ _id, firstName, lastName, username, avi, vexoVerified }) => ({
      _id,
      firstName,
      lastName,
      username,
      avi,
      isVerified: vexoVerified,
      isFollowing: follows(world, viewer._id, _id),
    }));
}
