import { DEFAULT_ACCOUNT_AVI, newObjectId } from '@/domain';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';
import type { Account } from './records';

/** An account with the settings that everybody starts with. */
export const blankAccount = (_id: Id = newObjectId()): Account => ({
  _id,
  firstName: '',
  lastName: '',
  avi: DEFAULT_ACCOUNT_AVI,
  confirmed: false,
  vexoVerified: false,
  createdAt: now(),
  smsOptIn: false,
  hideMeFromGuestLists: false,
  profilePermissions: { isPublicProfile: true, showGoingToEvents: true, showPhotosOfMe: true },
  profile: { bio: '' },
});

export type Invitation = {
  email?: string;
  phone?: string;
  firstName?: string;
  lastName?: string;
  invitedFrom: string;
};

/**
 * Finds the account of a contact, or makes one. That one opens to whoever proves its address, so it has only one: else
 * the owner of the e-mail would get what is sent to the number.
 */
export function inviteAccount(world: World, { email, phone, firstName = '', lastName = '', invitedFrom }: Invitation) {
  const [kind, address] = phone ? (['phone', phone] as const) : (['email', email] as const);
  const known = address && [...world.accounts.values()].find((account) => account[kind] === address);
  if (known) return known;
  const account: Account = { ...blankAccount(), firstName, lastName, invitedFrom, [kind]: address };
  world.accounts.set(account._id, account);
  return account;
}

/** What others see of a person whom they gave or sold something to. */
export function accountIdentifier(world: World, accountId: Id = ''): string {
  const { firstName, lastName, phone, email } = world.accounts.get(accountId) ?? {};
  return [firstName, lastName].filter(Boolean).join(' ') || phone || email || '';
}
