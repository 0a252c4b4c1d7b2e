import { sendText } from '../outbox/outbox';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { type CodeRefusals, demandCode, sendCode } from './codes';
import type { Account } from './records';

export const AUTH_INTENTIONS = ['change_phone_number_old', 'add_bank_account'] as const;
type AuthIntention = (typeof AUTH_INTENTIONS)[number];

const WHAT_FOR: Record<AuthIntention, string> = {
  change_phone_number_old: 'move your account to another phone number',
  add_bank_account: 'add a payout method',
};

function codeUseOf({ _id, phone }: Account, purpose: AuthIntention) {
  if (!phone) throw new Refusal('BAD_REQUEST', 'Please add a phone number to your account first.');
  return { accountId: _id, purpose, address: phone };
}

export function sendTwoFactorCode(world: World, account: Account, intention: AuthIntention) {
  const use = codeUseOf(account, intention);
  sendCode(world, use, (code) =>
    sendText(world, { to: use.address, body: `${code} is your Vexo code to ${WHAT_FOR[intention]}. Never share it.` }),
  );
}

/** Proves that the person holds the account's phone. Returns the step that uses the code up. */
export const demandTwoFactorCode = (
  world: World,
  account: Account,
  intention: AuthIntention,
  code: string,
  refusals?: CodeRefusals,
) => demandCode(world, codeUseOf(account, intention), code, refusals);
