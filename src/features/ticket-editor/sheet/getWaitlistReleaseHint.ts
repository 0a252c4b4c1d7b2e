/*
 * Words the hint for a raised quantity: the added tickets go to the waitlist first, and only the
 * rest to general sale.
 */
import { pluralize } from '@/domain/text';
import type { FormTicket } from '@/domain/tickets/formTicket';
import { MAX_TICKET_QUANTITY } from '@/domain/tickets/ticketPresets';

const tickets = (count: number) => `${count} ${pluralize('ticket', count)}`;

/** Tells who gets the tickets that are being added while people wait for some. */
export function getWaitlistReleaseHint(ticket: FormTicket, original?: FormTicket) {
  const { activeWaitlistedTicketsCount: wanted = 0, quantityAvailable: after = MAX_TICKET_QUANTITY } = ticket;
  const before = original?.quantityAvailable;
  // No hint if nobody waits, if the ticket is new or was unlimited before, or if the quantity
  // hasn't grown.
  if (!wanted || before === undefined || before >= after) return undefined;
  if (after === MAX_TICKET_QUANTITY)
    return `Increasing quantity to unlimited will release ${tickets(wanted)} to the waitlist and make the ticket available for general sale`;

  // From 10 to 15 with 3 wanted, 3 are released and 2 remain; with 8 wanted, all 5 are released.
  const added = after - before;
  const released = Math.min(wanted, added);
  const rest = added > released ? ` and ${tickets(added - released)} for general sale` : '';
  return `Increasing ${tickets(added)} will release ${tickets(released)} to the waitlist${rest}`;
}
