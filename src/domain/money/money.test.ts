import { getAccountFinancialCapabilityStatus, getCapabilityStatusDisplay } from './accountCapabilities';
import { isAffirmEligible } from './affirm';
import { getInstantTransferAmounts, getInstantTransferFee } from './instantTransfers';
import { parseStripeOnboardingRequirements } from './stripeRequirements';

test.each([
  [100.1, 0.05, '95.09', '5.01'],
  [0.1, 0.05, '0.09', '0.01'],
  [20, 0.05, '19.00', '1.00'],
  [20, 1, '0.00', '20.00'],
])('an instant transfer of %d at %d', (amount, rate, transfer, fee) => {
  const { transferAmount, feeAmount } = getInstantTransferAmounts(amount, rate);
  expect([transferAmount.string, feeAmount.string]).toEqual([transfer, fee]);
  expect([transferAmount.cents, feeAmount.cents]).toEqual([transfer, fee].map((text) => Number(text.replace('.', ''))));
});

test('an unusable rate of an organization is ignored', () => {
  expect([0, 1, 1.5, -0.1, Number.NaN, null].map(getInstantTransferFee)).toEqual([0, 1, 0.05, 0.05, 0.05, 0.05]);
});

const account = {
  canAcceptPayments: false,
  canInitiatePayouts: false,
  needsStripeOnboarding: false,
  pendingDocumentsVerification: false,
  hasBankAccount: true,
  hasTicketSales: false,
};

test.each([
  [{ canAcceptPayments: true, canInitiatePayouts: true }, 'enabled', 'enabled'],
  [
    { canAcceptPayments: true, canInitiatePayouts: true, needsStripeOnboarding: true },
    'info needed soon',
    'info needed soon',
  ],
  [{ needsStripeOnboarding: true }, 'info required now', 'info required now'],
  [{ hasBankAccount: false, pendingDocumentsVerification: true }, 'pending info verification', 'add bank account'],
  [{ hasTicketSales: true }, 'disabled', 'pending VEXO verification'],
  [{}, 'disabled', 'pending ticket sale to verify'],
])('an organization with %j', (fields, sellTicketsStatus, payoutsStatus) => {
  const status = getAccountFinancialCapabilityStatus({ ...account, ...fields });
  expect(status).toEqual({ sellTicketsStatus, payoutsStatus });
});

test('the badges of statuses', () => {
  const statuses = ['info required now', 'pending VEXO verification', 'add bank account'] as const;
  expect(statuses.map(getCapabilityStatusDisplay)).toEqual(['disabled', 'pending', 'add bank account']);
});

test('what Stripe asks for is named once, in order', () => {
  const codes = [
    'company.address.city',
    'company.address.line1',
    'business_profile.mcc',
    'external_account',
    'person_1.first_name',
    'representative.last_name',
    'individual.ssn_last_4',
    'individual.id_number',
    'company.verification.document',
  ];
  expect(parseStripeOnboardingRequirements(codes)).toEqual([
    'Business Address',
    'Business Industry',
    'Business Representative Name',
    'company.verification.document',
  ]);
  expect(parseStripeOnboardingRequirements(undefined)).toEqual([]);
});

test('who may pay over time', () => {
  const isEligible = (amount: number, currency?: string) =>
    isAffirmEligible({ isAffirmFeatureEnabled: true, amount, currency });
  expect([
    isEligible(5000, 'CAD'),
    isEligible(3000000),
    isEligible(4999),
    isEligible(3000001),
    isEligible(5000, 'EUR'),
  ]).toEqual([true, true, false, false, false]);
});
