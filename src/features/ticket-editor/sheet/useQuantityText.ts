import { useState } from 'react';
import { readWholeNumber } from '@/domain/money/typedNumbers';
import { quantityLeft } from '@/domain/tickets/ticketChanges';
import { MAX_TICKET_QUANTITY } from '@/domain/tickets/ticketPresets';

type Quantity = Parameters<typeof quantityLeft>[0];

/**
 * The text also counts places that have left the ticket's stock: an RSVP's guests, or what is on offer to the waitlist.
 * An empty text is no limit.
 */
export function useQuantityText(ticket: Quantity, onChange: (quantityAvailable: number) => void) {
  // On its way to 100 a number begins with 1, which is fewer than are taken already.
  const [typed, setTyped] = useState<string>();
  const all = quantityLeft(ticket);
  const forget = () => setTyped(undefined);

  const type = (text: string) => {
    const number = readWholeNumber(text);
    setTyped(number === undefined ? '' : String(number));
    onChange(quantityLeft({ quantityAvailable: number }, ticket.quantityTaken));
  };

  return {
    value: typed ?? (all === MAX_TICKET_QUANTITY ? '' : String(all)),
    isTyping: typed !== undefined,
    type,
    forget,
  };
}
