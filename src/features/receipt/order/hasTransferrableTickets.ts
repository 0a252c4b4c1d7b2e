import type { BuyerView } from './useReceipt';

/** Whether there are tickets to send. One keeps a ticket for oneself. */
export const hasTransferrableTickets = ({ orderInfo }: BuyerView) =>
  !!orderInfo && orderInfo.transferrableTickets.length > 0 && orderInfo.numberOfItems > 1;
