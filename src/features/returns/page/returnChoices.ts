import type { OrderTicket } from '@/features/order-data/AccountOrder';

type Ticket = Pick<OrderTicket, 'id' | 'typeID' | 'isReturnable' | 'isPendingReturn' | 'isReturnOffered'>;

/** How many tickets of each type are to be returned. */
export type Counts = Record<string, number>;
export type ReturnsForm = { tickets: Counts };
export type TicketsOfType<Listed = OrderTicket> = { typeId: string; tickets: Listed[] };

/** Whether a ticket is on the waitlist, and not yet offered to anybody: its holder may still take it back. */
export const isWaitingReturn = ({ isPendingReturn, isReturnOffered }: Ticket) => isPendingReturn && !isReturnOffered;

/** What the holder can decide about, by type. */
export function listByType<Listed extends Ticket>(tickets: Listed[]): TicketsOfType<Listed>[] {
  const listed = tickets.filter((ticket) => ticket.isReturnable || isWaitingReturn(ticket));
  return [...new Set(listed.map(({ typeID }) => typeID))].map((typeId) => ({
    typeId,
    tickets: listed.filter(({ typeID }) => typeID === typeId),
  }));
}

export const pendingCounts = (types: TicketsOfType<Ticket>[]): Counts =>
  Object.fromEntries(types.map(({ typeId, tickets }) => [typeId, tickets.filter(isWaitingReturn).length]));

/** Tickets that wait already are taken first: otherwise they would lose their place to one that was to be kept. */
export const chosenIds = (types: TicketsOfType<Ticket>[], counts: Counts) =>
  types.flatMap(({ typeId, tickets }) =>
    [...tickets.filter(isWaitingReturn), ...tickets.filter((ticket) => !isWaitingReturn(ticket))]
      .slice(0, counts[typeId] ?? 0)
      .map(({ id }) => id),
  );
