import { newObjectId } from '@/domain';
import type { Account } from '../accounts/records';
import { demandTwoFactorCode } from '../accounts/twoFactor';
import { groupById } from '../groups/groups';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { payoutAccountOf } from './balance';

type Addition = { groupId: Id; token: string; twoFactorCode: string };

export async function addBankAccount(world: World, account: Account, { groupId, token, twoFactorCode }: Addition) {
  demand(world, { type: 'account', account }, 'add_bank_account', { groupId });
  // This account was added before, and the answer got lost.
  if (world.usedBankTokens.get(token) === groupId) return;
  const bank = await world.payments.readBankToken(token);

  const group = groupById(world, groupId);
  if (!group.connectId) throw new Refusal('BAD_REQUEST', 'Complete financial onboarding before adding payout methods.');
  const spendCode = demandTwoFactorCode(world, account, 'add_bank_account', twoFactorCode);
  if (!bank || world.usedBankTokens.has(token)) {
    throw new Refusal('BAD_REQUEST', 'These bank details are no longer valid. Please send them again.');
  }
  spendCode();
  world.usedBankTokens.set(token, groupId);

  const { methods } = payoutAccountOf(world, groupId);
  const isFirst = methods.length === 0;
  methods.push({ ...bank, id: `ba_${newObjectId()}`, type: 'bank_account', isDefault: isFirst });
  if (isFirst && !group.needsStripeOnboarding) group.canInitiatePayouts = true;
}

type Choice = { groupId: Id; payoutMethodId: string };

function chosenMethod(world: World, actor: Actor, { groupId, payoutMethodId }: Choice) {
  demand(world, actor, 'add_bank_account', { groupId });
  const account = payoutAccountOf(world, groupId);
  const method = account.methods.find(({ id }) => id === payoutMethodId);
  if (!method) throw notFound('payout method');
  return { account, method };
}

export function setDefaultPayoutMethod(world: World, actor: Actor, choice: Choice) {
  const { account, method } = chosenMethod(world, actor, choice);
  if (method.type === 'card') throw new Refusal('BAD_REQUEST', "A card can't be the default payout method.");
  for (const other of account.methods) other.isDefault = other === method;
}

export function removePayoutMethod(world: World, actor: Actor, choice: Choice) {
  const { account, method } = chosenMethod(world, actor, choice);
  if (method.isDefault) throw new Refusal('BAD_REQUEST', "The default payout method can't be removed.");
  account.methods = account.methods.filter((other) => other !== method);
}
