/*
 * Fills in missing prices for a list of tickets and reports whether that is still going on. The
 * whole list is handed to `onPriced` at once, after every ticket has its answer.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { useCalculateTicketPrice } from '@/services/api/data/useCalculateTicketPrice';

/**
 * Only `undefined` counts as missing; a price of 0 is a known price.
 */
const lacksPrices = ({ rawPrice, grossPrice, totalPrice }: EditorTicket) =>
  [rawPrice, grossPrice, totalPrice].includes(undefined);

interface Options {
  tickets: EditorTicket[];
  eventId: string;
  groupId?: string;
  onPriced: (tickets: EditorTicket[]) => void;
}

/** Has the server compute what buyers pay for the tickets that come from the editor. A failure waits for the next change. */
export function useTicketPrices({ tickets, eventId, groupId, onPriced }: Options) {
  const { mutateAsync: calculate } = useCalculateTicketPrice();
  const [failedList, setFailedList] = useState<EditorTicket[]>();
  const take = useEffectEvent(onPriced);

  useEffect(() => {
    if (!tickets.some(lacksPrices)) return;
    const withPrices = async (ticket: EditorTicket) => {
      // Free tickets need no request: all three prices are 0.
      if (ticket.price === 0) return { ...ticket, rawPrice: 0, grossPrice: 0, totalPrice: 0 };
      if (!lacksPrices(ticket)) return ticket;
      const ticketPriceInput = { type: 'rawPrice', rawPrice: ticket.price } as const;
      const prices = await calculate({ groupId, eventId, ticketId: ticket.id, ticketPriceInput });
      return { ...ticket, ...prices, price: prices.rawPrice };
    };
    // The cleanup clears this, so answers for a list that has since been replaced are dropped.
    let isSameList = true;
    Promise.all(tickets.map(withPrices)).then(
      (priced) => isSameList && take(priced),
      () => isSameList && setFailedList(tickets),
    );
    return () => {
      isSameList = false;
    };
  }, [tickets, eventId, groupId, calculate]);

  // Compared by identity: the array that failed no longer counts as pricing, while a new array
  // does.
  return { isPricing: tickets !== failedList && tickets.some((ticket) => ticket.price > 0 && lacksPrices(ticket)) };
}
