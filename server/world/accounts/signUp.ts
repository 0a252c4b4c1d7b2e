import { z } from 'zod';
import {
  complexPasswordSchema,
  emailSchema,
  formatPhoneNumber_Legacy,
  personNameSchema,
  plain,
  readPhoneNumber,
} from '@/domain';
import { sendMail, sendText } from '../outbox/outbox';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { blankAccount } from './accounts';
import { demandCode, sendCode } from './codes';
import { type AddressKind, holderOf, isUnopened, takeOver } from './invitedAccounts';
import type { Account } from './records';
import { hashPassword, isPassword } from './signIn';
import { acceptTerms, currentTerms } from './terms';

/** Without a code, the number belongs to the country of the phone that signs up. */
const phoneOf = (region?: string) =>
  z
    .string()
    .trim()
    .refine(
      (text) => !text || readPhoneNumber(text, region),
      'Please enter a valid mobile number. If it is from another country, begin with "+" and its code.',
    )
    .transform((text) => readPhoneNumber(text, region));
const code = z.string().trim().optional();

export const newAccountIn = (region?: string) =>
  z.strictObject({
    ...personNameSchema.shape,
    email: emailSchema,
    phone: phoneOf(region).optional(),
    password: complexPasswordSchema,
    emailCode: code,
    phoneCode: code,
  });
type NewAccount = z.output<ReturnType<typeof newAccountIn>>;

type Address = { kind: AddressKind; address: string; code?: string };

/** Codes are on their way to these addresses. */
export class CodesNeeded extends Refusal {
  constructor(
    readonly kinds: AddressKind[],
    message: string,
  ) {
    super('FORBIDDEN', message);
  }
}

const TAKEN: Record<AddressKind, string> = {
  email: 'There is an account with this e-mail already. Log in instead.',
  phone: 'There is an account with this number already. Log in instead, or sign up without the number.',
};

function invitedAccount(world: World, { kind, address }: Address) {
  const holder = holderOf(world, kind, address);
  if (holder && !isUnopened(holder)) throw new Refusal('CONFLICT', TAKEN[kind]);
  return holder;
}

const codeUse = ({ address }: Address) => ({ purpose: 'sign-up', address });

const sendProof = (world: World, proof: Address) =>
  sendCode(world, codeUse(proof), (code) => {
    const body = `${code} opens your Vexo account. Never share it.`;
    if (proof.kind === 'phone') sendText(world, { to: proof.address, body });
    else sendMail(world, { to: proof.address, subject: 'Your Vexo code', body });
  });

const CANT_SEND_AGAIN = " It still holds. We can't send it again for ten minutes.";

/** Returns the step that uses the codes up. */
function demandProof(world: World, proofs: Address[]) {
  const unproved = proofs.filter((proof) => !proof.code);
  const wereSent = unproved.map((proof) => sendProof(world, proof));
  if (unproved.length) {
    const sent = unproved.map(({ kind, address }) =>
      kind === 'phone' ? `texted a code to ${formatPhoneNumber_Legacy(address)}` : `mailed a code to ${address}`,
    );
    throw new CodesNeeded(
      unproved.map(({ kind }) => kind),
      `We have ${sent.join(' and ')}.${wereSent.includes(false) ? CANT_SEND_AGAIN : ''}`,
    );
  }
  const spend = proofs.map((proof) =>
    demandCode(world, codeUse(proof), proof.code ?? '', {
      wrong: `That is not the code that we have ${proof.kind === 'phone' ? 'texted' : 'mailed'}.`,
      spent: 'This code is no longer valid. Please ask for a new one.',
    }),
  );
  return () => {
    for (const step of spend) step();
  };
}

/** The account that this person has opened before: the call is repeated because its answer got lost. */
export function openedBefore(world: World, { email, phone, password }: NewAccount) {
  const account = holderOf(world, 'email', email);
  const isSame = account?.passwordHash && (!phone || account.phone === phone);
  return isSame && isPassword(password, account.passwordHash ?? '') ? account : undefined;
}

/**
 * Opens an account, with all that was sent or sold to its addresses before. Both are proved: what others send there later
 * comes to this account too.
 */
export function signUp(world: World, { password, emailCode, phoneCode, ...person }: NewAccount): Account {
  const email: Address = { kind: 'email', address: person.email, code: emailCode };
  const phone: Address | undefined = person.phone
    ? { kind: 'phone', address: person.phone, code: phoneCode }
    : undefined;
  const invitedByEmail = invitedAccount(world, email);
  const invitedByPhone = phone && invitedAccount(world, phone);
  const spendCodes = demandProof(world, phone ? [phone, email] : [email]);

  const { _id, ...known } = invitedByPhone ?? invitedByEmail ?? blankAccount();
  const account: Account = {
    ...known,
    ...person,
    _id,
    confirmed: true,
    username: [plain(person.firstName).replace(/[^a-z0-9]/g, ''), _id.slice(-5)].filter(Boolean).join('-'),
    passwordHash: hashPassword(password),
  };
  if (invitedByPhone && invitedByEmail) takeOver(world, account, invitedByEmail);
  world.accounts.set(_id, account);
  acceptTerms(world, _id, { key: 'terms_of_service', termsVersionId: currentTerms().terms_of_service.id });
  spendCodes();
  return account;
}
