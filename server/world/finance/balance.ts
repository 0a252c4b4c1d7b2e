import { countryCanInstantPayout, getCurrencySymbol } from '@/domain';
import { fromCents } from '../events/prices';
import type { Group } from '../groups/records';
import type { Id } from '../ids';
import { DAY_IN_MINUTES, minutesFromNow, now } from '../instants';
import { eventsOfGroup } from '../organizer/organizerEvents';
import { centsEarnedBy, ordersOfEvents, sum } from '../organizer/sales';
import type { World } from '../world';
import type { Payout, PayoutAccount } from './records';

export function payoutAccountOf(world: World, groupId: Id): PayoutAccount {
  const account = world.payoutAccounts.get(groupId) ?? { methods: [], payouts: [] };
  world.payoutAccounts.set(groupId, account);
  return account;
}

export const centsEarnedByGroup = (world: World, groupId: Id) =>
  centsEarnedBy(ordersOfEvents(world, eventsOfGroup(world, groupId)));

export const hasComeBack = ({ status }: Payout) => status === 'FAILED' || status === 'CANCELED';

const centsPaidOut = (payouts: Payout[]) => sum(payouts.map((payout) => (hasComeBack(payout) ? 0 : payout.cents)));

export const isUnderWay = ({ status, arrivesAt }: Payout) =>
  (status === 'PENDING' || status === 'IN TRANSIT') && arrivesAt > now();

/** Money in cents. A refund after a payout leaves `available` below 0, until new sales fill the hole. */
export function balanceOf(world: World, group: Group) {
  const { payouts, clearing, instantCentsPerDay = Infinity } = payoutAccountOf(world, group._id);
  const total = centsEarnedByGroup(world, group._id) - centsPaidOut(payouts);
  const pending = clearing && clearing.until > now() ? clearing.cents : 0;

  const dayAgo = minutesFromNow(-DAY_IN_MINUTES);
  const advanced = centsPaidOut(payouts.filter(({ type, createdAt }) => type === 'instant' && createdAt > dayAgo));
  const instant = countryCanInstantPayout(group.currency) ? Math.min(total, instantCentsPerDay - advanced) : 0;
  return { available: total - pending, pending, instant: Math.max(0, instant) };
}

/** Money that is owed to the organization, by it, or on its way to its bank. */
export function hasUnsettledMoney(world: World, group: Group) {
  const { available, pending } = balanceOf(world, group);
  return available !== 0 || pending !== 0 || payoutAccountOf(world, group._id).payouts.some(isUnderWay);
}

const grouped = new Intl.NumberFormat('en-US', { minimumFractionDigits: 2 });

/** Unlike a price, a balance runs into thousands, and below 0. */
export const formatBalance = (cents: number, { currency }: Group) =>
  `${cents < 0 ? '-' : ''}${getCurrencySymbol(currency)}${grouped.format(fromCents(Math.abs(cents)))}`;
