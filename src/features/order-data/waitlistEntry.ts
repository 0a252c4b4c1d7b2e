import { WAITLIST_ENTRY_STATUS_OFFERED } from '@/domain/waitlist/statuses';
import type { RouterInputs, RouterOutputs } from '@/services/api/trpc';

/** A person's place in the queue for one ticket type, with the offer once there is one. */
export type WaitlistEntry = RouterOutputs['waitlist']['getWaitlistEntryById']['waitlistEntry'];

/** Until when the entry's tickets can be claimed, if any are on offer. */
export const offerExpiryOf = ({ status, offer }: WaitlistEntry) =>
  status === WAITLIST_ENTRY_STATUS_OFFERED ? offer?.expiresAt : undefined;

type CartItemInput = RouterInputs['checkout']['createCart']['items'][number];

/** The cart line that takes up an offer. */
export const transformToCreateCartItems = ({
  ticketTypeUniqueId: resourceId,
  offer,
  quantityRequested,
}: Pick<WaitlistEntry, 'ticketTypeUniqueId' | 'quantityRequested'> & {
  offer?: Pick<NonNullable<WaitlistEntry['offer']>, 'quantity'>;
}): CartItemInput => ({ resourceId, quantity: offer?.quantity ?? quantityRequested, resourceType: 'ticket' });
