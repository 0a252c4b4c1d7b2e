import type { RouterOutputs } from '@/services/api/trpc';

type AccountOrders = RouterOutputs['accounts']['getAccountOrders']['orders'];

/** An order as its owner sees it. Its id is the ticket: it goes into no log and to no other service. */
export type AccountOrder = AccountOrders['upcomingOrders'][number];
export type OrderTicket = AccountOrder['tickets'][number];
/** Tickets that were sent from an order, as their sender sees them. */
export type OutgoingTransfer = AccountOrder['transfers']['from'][number];

export const hasEnded = ({ endUtc }: AccountOrder, now: Date) => new Date(endUtc) < now;
