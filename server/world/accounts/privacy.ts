import type { Id } from '../ids';
import { notFound } from '../refusal';
import type { World } from '../world';
import type { Account } from './records';

export const hasBlocked = (world: World, blockerId: Id, blockedId?: Id) =>
  world.accountBlocks.some((block) => block.blockerId === blockerId && block.blockedId === blockedId);

/** Whether a person exists for a viewer: not before they have signed up, and not for somebody whom they blocked. */
export const isVisibleTo = (world: World, account: Account, viewer?: Account) =>
  account._id === viewer?._id || (account.confirmed && !hasBlocked(world, account._id, viewer?._id));

/** A hidden person is refused in the same words as one who never existed. */
export function demandVisible(world: World, account: Account | undefined, viewer?: Account): Account {
  if (account && isVisibleTo(world, account, viewer)) return account;
  throw notFound('account');
}

/** Whether a viewer gets counts, bio and social handles. Of a private profile others see name and picture alone. */
export const showsDetailsTo = (account: Account, viewer?: Account) =>
  account._id === viewer?._id || account.profilePermissions.isPublicProfile;

/** Whether a viewer learns where the person goes, and where they have been. */
export function showsEventsTo(account: Account, viewer?: Account) {
  const { isPublicProfile, showGoingToEvents } = account.profilePermissions;
  return account._id === viewer?._id || (isPublicProfile && showGoingToEvents);
}

export const isListedAsGuest = (world: World, account: Account, viewer?: Account) =>
  account._id === viewer?._id || (!account.hideMeFromGuestLists && isVisibleTo(world, account, viewer));
