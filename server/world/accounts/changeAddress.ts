import { sendMail, sendText } from '../outbox/outbox';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { demandCode, sendCode } from './codes';
import { type AddressKind, holderOf, isUnopened, takeOver } from './invitedAccounts';
import type { Account, CodeUse } from './records';
import { demandTwoFactorCode } from './twoFactor';

const NAMES: Record<AddressKind, string> = { email: 'e-mail address', phone: 'phone number' };

const codeUse = ({ _id }: Account, kind: AddressKind, address: string): CodeUse => ({
  accountId: _id,
  purpose: `new-${kind}`,
  address,
});

const refusalsFor = (whose: string) => ({
  wrong: `That is not the code we sent to your ${whose}.`,
  spent: `The code for your ${whose} is no longer valid. Please ask for a new one.`,
});

/** Refuses an address that somebody has. Returns the account that an invitation has made for it, if there is one. */
function demandFree(world: World, account: Account, kind: AddressKind, address: string) {
  const holder = holderOf(world, kind, address);
  if (holder === account) throw new Refusal('BAD_REQUEST', `This is your ${NAMES[kind]} already.`);
  if (holder && !isUnopened(holder)) {
    throw new Refusal('CONFLICT', `This ${NAMES[kind]} belongs to another account.`);
  }
  return holder;
}

function moveTo(world: World, account: Account, kind: AddressKind, address: string) {
  const invited = demandFree(world, account, kind, address);
  if (invited) takeOver(world, account, invited);
  account[kind] = address;
  account.confirmed = true;
}

export function startEmailChange(world: World, account: Account, email: string) {
  demandFree(world, account, 'email', email);
  sendCode(world, codeUse(account, 'email', email), (code) =>
    sendMail(world, { to: email, subject: 'Your Vexo code', body: `${code} confirms your new e-mail address.` }),
  );
}

/** The change is made already, and its code used up: the call is repeated because its answer got lost. */
const isDone = (account: Account, kind: AddressKind, address: string) => account[kind] === address;

export function finishEmailChange(world: World, account: Account, { email, token }: { email: string; token: string }) {
  if (isDone(account, 'email', email)) return;
  const spend = demandCode(world, codeUse(account, 'email', email), token);
  moveTo(world, account, 'email', email);
  spend();
}

export function startPhoneChange(world: World, account: Account, phone: string) {
  demandFree(world, account, 'phone', phone);
  sendCode(world, codeUse(account, 'phone', phone), (code) =>
    sendText(world, { to: phone, body: `${code} is your Vexo code to confirm your new phone number.` }),
  );
}

type PhoneProof = { phone: string; token: string; twoFactorCode?: string };

export function finishPhoneChange(world: World, account: Account, { phone, token, twoFactorCode = '' }: PhoneProof) {
  if (isDone(account, 'phone', phone)) return;
  const spendCurrent = account.phone
    ? demandTwoFactorCode(world, account, 'change_phone_number_old', twoFactorCode, refusalsFor('current number'))
    : undefined;
  const spendNew = demandCode(world, codeUse(account, 'phone', phone), token, refusalsFor('new number'));
  moveTo(world, account, 'phone', phone);
  spendCurrent?.();
  spendNew();
}
