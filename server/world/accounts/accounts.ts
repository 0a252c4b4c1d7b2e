import { DEFAULT_ACCOUNT_AVI, newObjectId } from '@/domain';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';
import type { Account } from './records';

/** A person's own record, without what only the server needs. */
export const ownAccount = ({ passwordHash, invitedFrom, ...account }: Account) => account;

export type Invitation = {
  email?: string;
  phone?: string;
  firstName?: string;
  lastName?: string;
  invitedFrom: string;
};

/** The account of this contact. Who has none gets one, to be claimed at the first sign-in. */
export function inviteAccount(world: World, { email = '', phone = '', ...invitation }: Invitation): Account {
  const address = email.trim().toLowerCase();
  for (const account of world.accounts.values()) {
    if ((address && account.email === address) || (phone && account.phone === phone)) return account;
  }
  const _id = newObjectId();
  const account: Account = {
    firstName: '',
    lastName: '',
    ...invitation,
    _id,
    username: `guest-${_id.slice(-8)}`,
    email: address,
    phone,
    bio: '',
    avi: DEFAULT_ACCOUNT_AVI,
    confirmed: false,
    vexoVerified: false,
    createdAt: now(),
  };
  world.accounts.set(_id, account);
  return account;
}

/** What others see of a person whom they gave or sold something to. */
export function accountIdentifier(world: World, accountId: Id): string {
  const { firstName, lastName, phone, email } = world.accounts.get(accountId) ?? {};
  return [firstName, lastName].filter(Boolean).join(' ') || phone || email || '';
}
