import { createHash } from 'node:crypto';
import { encodeAffiliateReferral, getWebOrigins } from '@/domain';
import type { Event } from '../events/records';
import type { Id } from '../ids';
import { Refusal } from '../refusal';

/** One person's link to an event. Whoever buys through it earns that person a share. */
export function sharecutLink(event: Event, accountId: Id): string {
  if (!event.publicSharecutOffer) throw new Refusal('CONFLICT', 'This event has no Sharecut offer.');
  const code = createHash('sha256').update(`${event._id} ${accountId}`).digest('hex').slice(0, 12);
  return `${getWebOrigins().production}/e/${event.url}?${encodeAffiliateReferral(code)}`;
}
