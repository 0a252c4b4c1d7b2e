import { fromCents } from '../events/prices';
import { groupById } from '../groups/groups';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import type { World } from '../world';
import { balanceOf, centsEarnedByGroup, formatBalance, hasComeBack, isUnderWay, payoutAccountOf } from './balance';
import { requirementsOf } from './onboarding';
import type { Payout } from './records';

const arrivalDay = new Intl.DateTimeFormat('en-US', { dateStyle: 'medium' });

function payoutView(payout: Payout) {
  const { id, cents, feeCents, status, arrivesAt, requestId } = payout;
  const hasArrived = !hasComeBack(payout) && !isUnderWay(payout);
  return {
    id,
    amount: fromCents(cents - feeCents),
    arrival_date: arrivalDay.format(new Date(arrivesAt)),
    status: hasArrived ? 'PAID' : status,
    /** Tells whoever has asked for it, and got no answer, that it was made. */
    requestId,
  };
}

/** An organization's money. */
export function groupFinance(world: World, actor: Actor, groupId: Id) {
  demand(world, actor, 'view_payouts', { groupId });
  const group = groupById(world, groupId);
  const { methods, payouts } = payoutAccountOf(world, groupId);
  const { available, instant, pending } = balanceOf(world, group);
  return {
    balance: formatBalance(available, group),
    balanceNumber: fromCents(available),
    instantAvailableBalance: formatBalance(instant, group),
    instantAvailableBalanceNumber: fromCents(instant),
    pendingBalance: formatBalance(pending, group),
    pendingBalanceNumber: fromCents(pending),
    currency: group.currency,
    payoutMethods: methods.map((method) => ({ ...method, object: method.type })),
    payouts: payouts.map(payoutView),
  };
}

/** What an organization may do with money, and what the provider still waits for. */
export function groupFinancials(world: World, actor: Actor, groupId: Id) {
  demand(world, actor, 'view_payouts', { groupId });
  const group = groupById(world, groupId);
  const { country, currency, verified, canAcceptPayments, canInitiatePayouts, needsStripeOnboarding } = group;
  return {
    country,
    currency,
    verified,
    canAcceptPayments,
    canInitiatePayouts,
    needsStripeOnboarding,
    gmv: fromCents(centsEarnedByGroup(world, groupId)),
    instantPayoutFee: payoutAccountOf(world, groupId).instantPayoutFee,
    currentOnboardingRequirements: requirementsOf(group),
    // This server pays out on no schedule, and its provider reads no documents.
    manualPayouts: true as boolean,
    isPendingDocumentVerification: false as boolean,
  };
}
