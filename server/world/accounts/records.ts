import type { Id } from '../ids';
import type { Instant } from '../instants';

export type Account = {
  _id: Id;
  username: string;
  email: string;
  phone: string;
  firstName: string;
  lastName: string;
  bio: string;
  /** `DEFAULT_ACCOUNT_AVI` when the person has no picture. */
  avi: string;
  confirmed: boolean;
  vexoVerified: boolean;
  createdAt: Instant;
  /** Absent for people who were invited and never signed up. */
  passwordHash?: string;
  invitedFrom?: string;
};

export type AccountFollow = { followerId: Id; followedId: Id };
export type TermsAcceptance = { accountId: Id; termsVersionId: string; acceptedAt: Instant };

export const accountTables = () => ({
  accounts: new Map<Id, Account>(),
  accountFollows: [] as AccountFollow[],
  termsAcceptances: [] as TermsAcceptance[],
});
