import { randomBytes } from 'node:crypto';
import { getWebOrigins, newObjectId } from '@/domain';
import { groupById } from '../groups/groups';
import type { Group } from '../groups/records';
import { type Actor, demand } from '../groups/rights';
import type { Id } from '../ids';
import { minutesFromNow, now } from '../instants';
import { payoutsNotice } from '../notifications/notices';
import { notifyTeam } from '../notifications/notifications';
import type { World } from '../world';
import { payoutAccountOf } from './balance';

export const ONBOARDING_PATH = '/stand-ins/payout-onboarding';

const MINUTES_TO_FINISH = 30;

const REQUIREMENTS = [
  'business_profile.url',
  'external_account',
  'individual.address.city',
  'individual.dob.day',
  'individual.first_name',
  'individual.id_number',
  'individual.last_name',
  'tos_acceptance.date',
];

/** What the provider still wants to know, in its own codes. */
export const requirementsOf = (group: Group) => (group.needsStripeOnboarding ? REQUIREMENTS : []);

/** A web view brings no session, so the address is the proof. */
export function createOnboardingLink(world: World, actor: Actor, link: { groupId: Id; redirectUrl: string }): string {
  demand(world, actor, 'add_bank_account', { groupId: link.groupId });
  for (const [key, { expiresAt }] of world.onboardingLinks) if (expiresAt <= now()) world.onboardingLinks.delete(key);
  const key = randomBytes(24).toString('hex');
  world.onboardingLinks.set(key, { ...link, expiresAt: minutesFromNow(MINUTES_TO_FINISH) });
  return `${getWebOrigins().production}${ONBOARDING_PATH}/${key}`;
}

export function onboardingLinkAt(world: World, key: string) {
  const link = world.onboardingLinks.get(key);
  return link && link.expiresAt > now() ? link : undefined;
}

/** Allows sales, and payouts once there is a bank account. It lifts no block that has another reason. */
export function finishOnboarding(world: World, groupId: Id) {
  const group = groupById(world, groupId);
  if (!group.needsStripeOnboarding) return;
  group.connectId ??= `acct_${newObjectId()}`;
  group.needsStripeOnboarding = false;
  group.canAcceptPayments = true;
  group.canInitiatePayouts = payoutAccountOf(world, groupId).methods.some(({ type }) => type === 'bank_account');
}

/** The payment provider has stopped an organization's payouts. Only its owners can mend that. */
export function disablePayouts(world: World, group: Group) {
  if (!group.canInitiatePayouts) return;
  group.canInitiatePayouts = false;
  notifyTeam(world, { groupId: group._id }, ['owner'], payoutsNotice(group));
}
