const EXPLANATIONS = {
  enabled: undefined,
  'info needed soon': 'Still enabled, but requires information soon to stay active.',
  'info required now': 'Currently disabled, Stripe requires additional information to enable.',
  'add bank account': undefined,
  'pending info verification': 'Currently disabled, information pending Stripe verification.',
  'pending VEXO verification': 'Our team is reviewing your account.',
  'pending ticket sale to verify': 'Vexo will review your account after your first ticket sale.',
  disabled: 'Currently disabled by VEXO.',
};
export type CapabilityStatus = keyof typeof EXPLANATIONS;

type FinancialAccount = {
  canAcceptPayments: boolean;
  canInitiatePayouts: boolean;
  needsStripeOnboarding: boolean;
  pendingDocumentsVerification: boolean;
  hasBankAccount: boolean;
  hasTicketSales: boolean;
};

/** Whether an organization can sell tickets and receive payouts, and if not, what it waits for. */
export function getAccountFinancialCapabilityStatus(account: FinancialAccount): {
  sellTicketsStatus: CapabilityStatus;
  payoutsStatus: CapabilityStatus;
} {
  const allowed = account.needsStripeOnboarding ? 'info needed soon' : 'enabled';
  return {
    sellTicketsStatus: account.canAcceptPayments ? allowed : getSalesObstacle(account),
    payoutsStatus: account.canInitiatePayouts ? allowed : getPayoutsObstacle(account),
  };
}

function getSalesObstacle(account: FinancialAccount): CapabilityStatus {
  if (account.needsStripeOnboarding) return 'info required now';
  return account.pendingDocumentsVerification ? 'pending info verification' : 'disabled';
}

function getPayoutsObstacle(account: FinancialAccount): CapabilityStatus {
  if (account.needsStripeOnboarding) return 'info required now';
  if (!account.hasBankAccount) return 'add bank account';
  if (account.pendingDocumentsVerification) return 'pending info verification';
  return account.hasTicketSales ? 'pending VEXO verification' : 'pending ticket sale to verify';
}

export function getCapabilityStatusDisplay(status: CapabilityStatus): string {
  if (status === 'info required now') return 'disabled';
  return status.includes('pending') ? 'pending' : status;
}

export const getCapabilityStatusExplanation = (status: CapabilityStatus): string | undefined => EXPLANATIONS[status];
