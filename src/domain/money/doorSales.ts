import { ticketIsComingSoon, ticketIsSoldOut } from '../tickets/ticketSales';

/** The most that one sale at the door may come to before fees, in the organization's currency. */
export const DOOR_CART_LIMIT = 5000;
const RAISED_DOOR_CART_LIMIT = 999_999;

export const doorCartLimit = (isRaised: boolean) => (isRaised ? RAISED_DOOR_CART_LIMIT : DOOR_CART_LIMIT);

/** The app knows this refusal by its text. */
export const GROUP_CANNOT_SELL_MESSAGE = 'Group has not been setup properly to sell tickets';

type Ticket = Parameters<typeof ticketIsComingSoon>[0] &
  Parameters<typeof ticketIsSoldOut>[0] & { price: number; approvalRequired?: boolean; isHidden?: boolean };

export const ticketMayBePurchasedWithTapToPay = (ticket: Ticket, now: Date) =>
  ticket.price > 0 &&
  !ticket.approvalRequired &&
  !ticket.isHidden &&
  !ticketIsComingSoon(ticket, now) &&
  !ticketIsSoldOut(ticket, now);
