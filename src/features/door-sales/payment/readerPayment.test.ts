import type { PaymentAnswer, ReaderPayment } from '@/platform/payments/cardReaderTypes';
import { payOnReader } from './readerPayment';

type Status = ReaderPayment['status'];
type Charge = ReaderPayment['latestCharge'];

const PAYMENT = { amount: 2000, created: '0', livemode: false, sdkUuid: 'any' };
const is = (status: Status): PaymentAnswer => ({ paymentIntent: { ...PAYMENT, status } });
const fails = (status?: Status): PaymentAnswer => ({
  error: { code: 'STRIPE_API_ERROR', message: 'Why', paymentIntent: status && { ...PAYMENT, status } },
});
const unpaid = is('requiresPaymentMethod');

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

test.each<[string, PaymentAnswer, PaymentAnswer[], number, string]>([
  ['a plain payment', unpaid, [is('succeeded')], 1, 'paid'],
  ['one that was paid before', is('succeeded'), [], 0, 'paid'],
  ['one that has its card', is('requiresConfirmation'), [is('succeeded')], 0, 'paid'],
  ['a lost answer', unpaid, [fails(), fails('requiresConfirmation'), is('succeeded')], 1, 'paid'],
  ['an error about a paid one', unpaid, [fails('requiresCapture')], 1, 'paid'],
  ['a declined card', unpaid, [fails('requiresPaymentMethod')], 1, 'Error confirming payment'],
  ['answers that stay lost', unpaid, [fails(), fails(), fails()], 1, 'in doubt'],
  ['no payment', fails(), [], 0, 'Error retrieving payment intent'],
])('%s', async (_, known, confirmations, taps, outcome) => {
  const collectPaymentMethod = jest.fn(async () => is('requiresConfirmation'));
  const reader = {
    retrievePaymentIntent: async () => known,
    collectPaymentMethod,
    confirmPaymentIntent: async () => confirmations.shift() ?? is('unknown'),
  };
  const end = payOnReader(reader, 'secret').then(
    () => 'paid',
    (error) => (error.mayBePaid ? 'in doubt' : error.message),
  );
  await jest.runAllTimersAsync();
  expect([await end, collectPaymentMethod.mock.calls.length, confirmations.length]).toEqual([outcome, taps, 0]);
});

test('the receipt says what an iPhone knows of the card', async () => {
  const receipt = { accountType: null, applicationPreferredName: 'Visa Credit', dedicatedFileName: 'A0000000031010' };
  const latestCharge = { paymentMethodDetails: { cardPresentDetails: { receipt } } } as unknown as Charge;
  const reader = {
    retrievePaymentIntent: async () => ({ paymentIntent: { ...PAYMENT, status: 'succeeded' as const, latestCharge } }),
    collectPaymentMethod: jest.fn(),
    confirmPaymentIntent: jest.fn(),
  };
  expect(await payOnReader(reader, 'secret')).toEqual({
    account_type: undefined,
    application_preferred_name: 'Visa Credit',
    aid: 'A0000000031010',
  });
});
