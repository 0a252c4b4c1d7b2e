import {
  canTransferInstantly,
  getAmount,
  getInstantTransferAmounts,
  getInstantTransferFee,
  INSTANT_TRANSFER_MAX_AMOUNT,
  INSTANT_TRANSFER_MIN_AMOUNT,
  newObjectId,
  payableIn,
  type TransferType,
  WHOLE_AMOUNTS_ONLY,
} from '@/domain';
import { fromCents } from '../events/prices';
import { groupById } from '../groups/groups';
import type { Group } from '../groups/records';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import { DAY_IN_MINUTES, minutesFromNow, now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { balanceOf, centsEarnedByGroup, formatBalance, payoutAccountOf } from './balance';
import type { Payout } from './records';

const DAYS_TO_ARRIVE = 3;

type Transfer = { groupId: Id; amount: number; type: TransferType; requestId?: string };

const refusal = (message: string) => new Refusal('BAD_REQUEST', message);

function demandInstant(world: World, group: Group, amount: number) {
  if (!canTransferInstantly({ ...group, gmv: fromCents(centsEarnedByGroup(world, group._id)) })) {
    throw refusal("This organization can't use Instant Payouts.");
  }
  if (amount < INSTANT_TRANSFER_MIN_AMOUNT || amount > INSTANT_TRANSFER_MAX_AMOUNT) {
    const write = (limit: number) => formatBalance(limit * 100, group);
    throw refusal(
      `An instant transfer must be between ${write(INSTANT_TRANSFER_MIN_AMOUNT)} and ${write(INSTANT_TRANSFER_MAX_AMOUNT)}.`,
    );
  }
}

/** Nothing is awaited between the look at the balance and the payout, so two transfers can't spend the same money. */
export function transferBalance(world: World, actor: Actor, { groupId, amount, type, requestId }: Transfer): Payout {
  demand(world, actor, 'transfer_current_balance', { groupId });
  const group = groupById(world, groupId);
  const account = payoutAccountOf(world, groupId);
  const repeated = requestId && account.payouts.find((payout) => payout.requestId === requestId);
  if (repeated) return repeated;

  const { cents } = getAmount(amount);
  if (amount !== payableIn(group.currency, amount)) throw refusal(WHOLE_AMOUNTS_ONLY);
  const isInstant = type === 'instant';
  if (!Number.isInteger(cents) || cents <= 0) throw refusal('Please enter an amount above 0, in whole cents.');
  if (!group.canInitiatePayouts) throw refusal('Payouts are not enabled for this organization.');
  if (isInstant) demandInstant(world, group, amount);
  const { available, instant, pending } = balanceOf(world, group);
  const limit = isInstant ? instant : Math.max(0, available);
  if (cents > limit) throw refusal(`You can transfer up to ${formatBalance(limit, group)}.`);

  const rate = isInstant ? getInstantTransferFee(account.instantPayoutFee) : 0;
  const payout: Payout = {
    id: `po_${newObjectId()}`,
    cents,
    feeCents: getInstantTransferAmounts(amount, rate).feeAmount.cents,
    type,
    status: isInstant ? 'PAID' : 'PENDING',
    createdAt: now(),
    arrivesAt: minutesFromNow(isInstant ? 0 : DAYS_TO_ARRIVE * DAY_IN_MINUTES),
    requestId,
  };
  account.payouts.unshift(payout);
  // What an instant transfer takes beyond the available balance is an advance on the pending one.
  if (account.clearing && pending) account.clearing.cents -= Math.max(0, cents - Math.max(0, available));
  return payout;
}
