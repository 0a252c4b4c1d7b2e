import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { z } from 'zod';
import { complexPasswordSchema, emailSchema } from '@/domain';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { blankAccount } from './accounts';
import type { Account } from './records';
import { acceptTerms, currentTerms } from './terms';

const KEY_BYTES = 32;

export function hashPassword(password: string) {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, KEY_BYTES).toString('hex')}`;
}

function isPassword(password: string, hash: string) {
  const [salt, key] = hash.split(':');
  return timingSafeEqual(scryptSync(password, salt, KEY_BYTES), Buffer.from(key, 'hex'));
}

const findAccount = (world: World, name: string) =>
  [...world.accounts.values()].find((account) => account.email === name || account.username === name);

/** The account of this e-mail address or username, if the password is right. */
export function signIn(world: World, { name, password }: { name: string; password: string }): Account {
  const account = findAccount(world, name.trim().toLowerCase());
  if (!account?.passwordHash || !isPassword(password, account.passwordHash)) {
    throw new Refusal('FORBIDDEN', "That e-mail and password don't go together.");
  }
  return account;
}

export const newAccount = z.strictObject({
  firstName: z.string().trim().min(1, 'Please tell us your name.').max(50),
  lastName: z.string().trim().max(50),
  email: emailSchema.toLowerCase(),
  password: complexPasswordSchema,
});

/** Opens an account, or takes over the one that an invitation made for this address. */
export function signUp(world: World, { password, ...person }: z.output<typeof newAccount>): Account {
  const invited = findAccount(world, person.email);
  if (invited && (invited.passwordHash || !invited.invitedFrom)) {
    throw new Refusal('CONFLICT', 'There is an account with this e-mail already. Log in instead.');
  }
  const { _id, ...known } = invited ?? blankAccount();
  const account: Account = {
    ...known,
    ...person,
    _id,
    username: `${person.firstName.toLowerCase().replace(/[^a-z0-9]/g, '')}-${_id.slice(-5)}`,
    passwordHash: hashPassword(password),
  };
  world.accounts.set(_id, account);
  acceptTerms(world, _id, { key: 'terms_of_service', termsVersionId: currentTerms().terms_of_service.id });
  return account;
}
