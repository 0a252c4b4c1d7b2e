import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { Account } from './records';

const KEY_BYTES = 32;

export function hashPassword(password: string) {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, KEY_BYTES).toString('hex')}`;
}

export function isPassword(password: string, hash: string) {
  const [salt, key] = hash.split(':');
  return timingSafeEqual(scryptSync(password, salt, KEY_BYTES), Buffer.from(key, 'hex'));
}

const findAccount = (world: World, name: string) =>
  [...world.accounts.values()].find((account) => account.email === name || account.username === name);

/** The account of this e-mail address or username, if the password is right. */
export function signIn(world: World, { name, password }: { name: string; password: string }): Account {
  const account = findAccount(world, name.trim().toLowerCase().replace(/^@/, ''));
  if (!account?.passwordHash || !isPassword(password, account.passwordHash)) {
    throw new Refusal('FORBIDDEN', "That e-mail and password don't go together.");
  }
  return account;
}
