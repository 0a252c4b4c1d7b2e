import { useState } from 'react';
import type { OrderTicket } from '@/features/order-data/AccountOrder';

/** The tickets to send, in the order in which they were chosen. An only one is chosen until the user says otherwise. */
export function useTicketChoice(tickets: OrderTicket[] = []) {
  const [chosen, setChosen] = useState<string[]>();
  const sendable = tickets.filter(({ isTransferable }) => isTransferable).map(({ id }) => id);
  const preselected = sendable.length === 1 ? sendable : [];
  // A chosen ticket may have been sent or scanned since.
  const itemIds = chosen?.filter((id) => sendable.includes(id)) ?? preselected;
  return {
    itemIds,
    toggle: (id: string) =>
      setChosen(itemIds.includes(id) ? itemIds.filter((other) => other !== id) : [...itemIds, id]),
  };
}
