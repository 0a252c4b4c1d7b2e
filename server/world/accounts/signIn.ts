import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { z } from 'zod';
import { complexPasswordSchema, emailSchema } from '@/domain';
import { sendMail } from '../outbox/outbox';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { blankAccount } from './accounts';
import { issueCode, redeemCode, runningCode } from './codes';
import type { Account, CodeUse } from './records';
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
  code: z.string().trim().optional(),
});

export class CodeNeeded extends Refusal {}

/** Tickets may be waiting in an invited account: it opens only to who can read the mail of its address. */
function demandProof(world: World, use: CodeUse, code?: string) {
  if (code) return redeemCode(world, use, code);
  // A new code would bring new tries.
  if (!runningCode(world, use)) {
    sendMail(world, {
      to: use.address,
      subject: 'Your Vexo code',
      body: `${issueCode(world, use)} opens your Vexo account.`,
    });
  }
  throw new CodeNeeded(
    'FORBIDDEN',
    'Something is waiting for you here. Please enter the code that we have mailed you.',
  );
}

/** Opens an account, or takes over the one that an invitation made for this address. */
export function signUp(world: World, { password, code, ...person }: z.output<typeof newAccount>): Account {
  const invited = findAccount(world, person.email);
  if (invited && (invited.passwordHash || !invited.invitedFrom)) {
    throw new Refusal('CONFLICT', 'There is an account with this e-mail already. Log in instead.');
  }
  if (invited) demandProof(world, { accountId: invited._id, purpose: 'sign-up', address: person.email }, code);
  const { _id, ...known } = invited ?? blankAccount();
  const account: Account = {
    ...known,
    ...person,
    _id,
    confirmed: !!invited,
    username: `${person.firstName.toLowerCase().replace(/[^a-z0-9]/g, '')}-${_id.slice(-5)}`,
    passwordHash: hashPassword(password),
  };
  world.accounts.set(_id, account);
  acceptTerms(world, _id, { key: 'terms_of_service', termsVersionId: currentTerms().terms_of_service.id });
  return account;
}
