import { centsEarnedByGroup, payoutAccountOf } from '../../finance/balance';
import type { Payout, PayoutMethod } from '../../finance/records';
import type { Group } from '../../groups/records';
import { DAY_IN_MINUTES, minutesFromNow } from '../../instants';
import type { World } from '../../world';
import { sampleId } from '../ids';
import { greatLakes, harbourNights } from '../organizations';

const daysFromNow = (days: number) => minutesFromNow(days * DAY_IN_MINUTES);

const bankAccount = (group: Group, name: string, last4: string, isDefault = true): PayoutMethod => ({
  id: `ba_${sampleId('payout method', `${group.url} ${last4}`)}`,
  type: 'bank_account',
  isDefault,
  name,
  last4,
  accountHolderName: group.name,
  routingNumber: group.country === 'CA' ? '11000-000' : '110000000',
});

const payout = (group: Group, status: Payout['status'], cents: number, daysAgo: number): Payout => ({
  id: `po_${sampleId('payout', `${group.url} ${status}`)}`,
  cents,
  feeCents: 0,
  type: 'standard',
  status,
  createdAt: daysFromNow(-daysAgo),
  arrivesAt: daysFromNow(3 - daysAgo),
});

/** The oldest payout of each organization took whatever its orders earned beyond the balance that is to be left. */
export function addFinance(world: World) {
  for (const group of world.groups.values()) {
    if (group.canInitiatePayouts)
      payoutAccountOf(world, group._id).methods = [bankAccount(group, 'Ferry Savings', '6789')];
  }
  addHarbourNights(world);
  addGreatLakes(world);
}

function addHarbourNights(world: World) {
  const group = harbourNights;
  const [available, pending, scheduled, inTransit] = [123_456, 31_000, 45_000, 120_000];
  const paid = centsEarnedByGroup(world, group._id) - available - pending - scheduled - inTransit;
  world.payoutAccounts.set(group._id, {
    methods: [
      bankAccount(group, 'Ferry Savings', '6789'),
      bankAccount(group, 'East River Credit Union', '1116', false),
      {
        id: `card_${sampleId('payout method', `${group.url} card`)}`,
        type: 'card',
        isDefault: false,
        name: 'Visa',
        last4: '5556',
        accountHolderName: 'Olivia Brandt',
        zipCode: '11201',
      },
    ],
    payouts: [
      payout(group, 'PENDING', scheduled, 0),
      payout(group, 'IN TRANSIT', inTransit, 1),
      payout(group, 'PAID', paid, 3),
      payout(group, 'FAILED', 18_050, 40),
      payout(group, 'CANCELED', 7_500, 75),
    ],
    clearing: { cents: pending, until: daysFromNow(2) },
    instantCentsPerDay: 80_000,
  });
}

/** Great Lakes has nothing available yet, and has sold one dollar too little to take the rest at once. */
function addGreatLakes(world: World) {
  const group = greatLakes;
  const pending = 15_000;
  world.payoutAccounts.set(group._id, {
    methods: [bankAccount(group, 'Lakeshore Bank', '3456')],
    payouts: [payout(group, 'PAID', centsEarnedByGroup(world, group._id) - pending, 40)],
    clearing: { cents: pending, until: daysFromNow(2) },
  });
}
