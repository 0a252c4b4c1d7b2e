import type { RouterInputs, RouterOutputs } from '@/services/api/trpc';

/** A person's place in the queue for one ticket type, with the offer once there is one. */
export type WaitlistEntry = RouterOutputs['waitlist']['getWaitlistEntryById']['waitlistEntry'];

export const WAITLIST_ENTRY_STATUS_OFFERED = 'offered' satisfies WaitlistEntry['status'];
export const WAITLIST_ENTRY_STATUS_OFFERED_EXPIRED = 'offered-expired' satisfies WaitlistEntry['status'];

type CartItemInput = RouterInputs['checkout']['createCart']['items'][number];

/** The cart line that takes up an offer. */
export const transformToCreateCartItems = ({
  ticketTypeUniqueId: resourceId,
  offer,
  quantityRequested,
}: Pick<WaitlistEntry, 'ticketTypeUniqueId' | 'quantityRequested'> & {
  offer?: Pick<NonNullable<WaitlistEntry['offer']>, 'quantity'>;
}): CartItemInput => ({ resourceId, quantity: offer?.quantity ?? quantityRequested, resourceType: 'ticket' });
