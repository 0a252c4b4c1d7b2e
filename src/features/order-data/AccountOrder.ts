import type { RouterOutputs } from '@/services/api/trpc';
import { getCurrencySymbol } from '@/shell/text/money';

type AccountOrders = RouterOutputs['accounts']['getAccountOrders']['orders'];

/** An order as its owner sees it. Its id is the ticket: it goes into no log and to no other service. */
export type AccountOrder = AccountOrders['upcomingOrders'][number];
export type OrderTicket = AccountOrder['tickets'][number];
/** Tickets that were sent from an order, as their sender sees them. */
export type OutgoingTransfer = AccountOrder['transfers']['from'][number];

/** Not every server names an order's currency by its code: some send the symbol itself. */
export const getOrderCurrencySymbol = (currency: AccountOrder['currency']) =>
  currency && !/^[A-Z]{3}$/.test(currency) ? currency : getCurrencySymbol(currency);

export const hasEnded = ({ endUtc }: AccountOrder, now: Date) => new Date(endUtc) < now;
