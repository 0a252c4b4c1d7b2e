import type { OrderTicket } from '@/features/order-data/AccountOrder';

type TypedTicket = Pick<OrderTicket, 'typeID' | 'name'>;
export type TicketForDisplay = { totalTickets: number; ticketName: string };

/** Counts the tickets by their type, in the order in which the types first occur. */
export function getTicketCountsAndNames(tickets: readonly TypedTicket[]) {
  const types = new Map<string, [count: number, name: string]>();
  for (const ticket of tickets) {
    const [count, name] = types.get(ticket.typeID) ?? [0, ticket.name];
    types.set(ticket.typeID, [count + 1, name]);
  }
  return types;
}

type TicketCountsAndNames = ReturnType<typeof getTicketCountsAndNames>;

export const getTicketListDisplayStrings = (types: TicketCountsAndNames) =>
  [...types.values()].map(([count, name]) => `${count}x ${name}`);

export const getTicketsListForDisplay = (types: TicketCountsAndNames): TicketForDisplay[] =>
  [...types.values()].map(([totalTickets, ticketName]) => ({ totalTickets, ticketName }));
