import type { TransferType } from '@/domain';
import type { Id } from '../ids';
import type { Instant } from '../instants';

export type PayoutMethod = {
  id: string;
  type: 'bank_account' | 'card';
  isDefault: boolean;
  name?: string;
  last4: string;
  accountHolderName?: string;
  routingNumber?: string;
  zipCode?: string;
};

export type Payout = {
  id: string;
  /** What left the balance, fee included. */
  cents: number;
  feeCents: number;
  type: TransferType;
  /** A payout that is on its way counts as paid from `arrivesAt` on. */
  status: 'PENDING' | 'IN TRANSIT' | 'PAID' | 'FAILED' | 'CANCELED';
  createdAt: Instant;
  arrivesAt: Instant;
  /** The idempotency key of the press that asked for it. */
  requestId?: string;
};

/** How an organization is paid. Its balance is stored nowhere: it follows from its orders and its payouts. */
export type PayoutAccount = {
  methods: PayoutMethod[];
  /** The newest first. */
  payouts: Payout[];
  /** Earned, but not yet handed over by the buyers' banks. Test payments clear at once. */
  clearing?: { cents: number; until: Instant };
  /** What the provider advances within a day, where that is less than the balance. */
  instantCentsPerDay?: number;
  /** The organization's own rate. */
  instantPayoutFee?: number;
};

/** Opens the provider's onboarding of one organization for a short while. */
type OnboardingLink = { groupId: Id; redirectUrl: string; expiresAt: Instant };

export const financeTables = () => ({
  /** By organization. */
  payoutAccounts: new Map<Id, PayoutAccount>(),
  onboardingLinks: new Map<string, OnboardingLink>(),
  /** Each with the organization that took it. */
  usedBankTokens: new Map<string, Id>(),
});
