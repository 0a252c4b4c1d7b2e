import type { OrderTicket } from '@/features/order-data/AccountOrder';

/** Returns that the waitlist has been offered are out of their owner's hands. */
export const canChangeReturns = (pendingReturns: OrderTicket[], otherTickets: OrderTicket[]) =>
  pendingReturns.some((ticket) => !ticket.isReturnOffered) || otherTickets.some((ticket) => ticket.isReturnable);
