import type { Id } from '../ids';

/** The account has typed the password of this hidden ticket. */
type TicketUnlock = { accountId: Id; ticketTypeId: Id };

export const ticketTables = () => ({
  ticketUnlocks: [] as TicketUnlock[],
});
