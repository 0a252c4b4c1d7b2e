import type { Id } from '../ids';
import type { Instant } from '../instants';

export type ProfilePermissions = { isPublicProfile: boolean; showGoingToEvents: boolean; showPhotosOfMe: boolean };

export type Account = {
  _id: Id;
  username?: string;
  email?: string;
  phone?: string;
  firstName: string;
  lastName: string;
  /** `DEFAULT_ACCOUNT_AVI` when the person has no picture. */
  avi: string;
  confirmed: boolean;
  vexoVerified: boolean;
  createdAt: Instant;
  /** Midnight UTC of the birthday. */
  dateOfBirth?: Instant;
  /** The categories' `internalTag`. */
  selectedTopCategories?: string[];
  smsOptIn: boolean;
  hideMeFromGuestLists: boolean;
  profilePermissions: ProfilePermissions;
  profile: { bio: string; instagram?: string; twitter?: string; linkedIn?: string };
  /** Absent for people who were invited and never signed up. */
  passwordHash?: string;
  invitedFrom?: string;
};

type AccountFollow = { followerId: Id; followedId: Id };
type AccountBlock = { blockerId: Id; blockedId: Id };
type TermsAcceptance = { accountId: Id; termsVersionId: string; acceptedAt: Instant };

/** A code holds for one account, one purpose and one address. Who signs up has no account yet. */
export type CodeUse = { accountId?: Id; purpose: string; address: string };
type IssuedCode = CodeUse & { code: string; expiresAt: Instant; triesLeft: number; sendsLeft: number };

export const accountTables = () => ({
  accounts: new Map<Id, Account>(),
  accountFollows: [] as AccountFollow[],
  accountBlocks: [] as AccountBlock[],
  codes: new Map<string, IssuedCode>(),
  termsAcceptances: [] as TermsAcceptance[],
});
