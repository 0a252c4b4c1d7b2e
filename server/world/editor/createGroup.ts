import { COUNTRY_CURRENCY_MAP, type CountryCode, type CurrencyCode, DEFAULT_GROUP_AVI, newObjectId } from '@/domain';
import type { Account } from '../accounts/records';
import type { Id } from '../ids';
import { checkOwnPicture } from '../pictures/pictures';
import { Refusal } from '../refusal';
import { freeSlug } from '../slugs';
import type { World } from '../world';
import { ownPendingEvent } from './pendingEvents';

type NewGroup = {
  groupName: string;
  logoBlob?: string;
  country?: CountryCode;
  currency?: CurrencyCode;
  pendingEventId?: Id;
  requestId?: string;
};

/** An organization with its owner. A pending event or a request gets one at most, however often it is asked for. */
export function createGroup(world: World, account: Account, facts: NewGroup): Id {
  const { groupName, logoBlob, country = 'US', currency = COUNTRY_CURRENCY_MAP[country], pendingEventId } = facts;
  if (currency !== COUNTRY_CURRENCY_MAP[country])
    throw new Refusal('BAD_REQUEST', 'That currency does not fit the country.');
  if (logoBlob) checkOwnPicture(world, logoBlob);
  const pending = pendingEventId ? ownPendingEvent(world, { type: 'account', account }, pendingEventId) : undefined;
  if (pending?.createdGroupId) return pending.createdGroupId;
  // Who has changed the name or the country since means another organization.
  const request = facts.requestId && [account._id, facts.requestId, country, groupName].join(' ');
  const known = request && world.groupsByRequest.get(request);
  if (known) return known;

  const groupId = newObjectId();
  world.groups.set(groupId, {
    _id: groupId,
    name: groupName,
    url: freeSlug(groupName, world.groups.values(), 'organization'),
    bio: '',
    aviLocation: logoBlob || DEFAULT_GROUP_AVI,
    header: '',
    verified: false,
    country,
    currency,
    tapToPayState: 'not setup',
    instagram: '',
    twitter: '',
    contactEmail: '',
    website: '',
    links: [],
    canAcceptPayments: false,
    canInitiatePayouts: false,
    needsStripeOnboarding: true,
  });
  const isDefault = !world.memberships.some(({ accountId }) => accountId === account._id);
  world.memberships.push({ accountId: account._id, groupId, role: 'owner', isDefault });
  if (pending) Object.assign(pending, { createdGroupId: groupId, accountId: pending.accountId ?? account._id });
  if (request) world.groupsByRequest.set(request, groupId);
  return groupId;
}
