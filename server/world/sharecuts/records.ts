import type { Id } from '../ids';

/** One person's link to one event. Its `code` stands behind "a" in the address, and on the carts that it brings. */
export type Affiliation = { code: string; accountId: Id; eventId: Id; clicks: number };

/** A person's account at the payment provider. It pays out once a debit card is connected. */
type SharecutPayee = { connectId: string; payoutsEnabled: boolean };

export const sharecutTables = () => ({
  affiliations: new Map<string, Affiliation>(),
  sharecutPayees: new Map<Id, SharecutPayee>(),
});
