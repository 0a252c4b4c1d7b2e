import type { PaymentAnswer } from '@/platform/payments/cardReaderTypes';
import { payOnReader } from './readerPayment';

const is = (status: string): PaymentAnswer => ({ paymentIntent: { status } });
const fails = (status?: string): PaymentAnswer => ({
  error: { code: 'ANY', message: 'Why', paymentIntent: status ? { status } : undefined },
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
    confirmPaymentIntent: async () => confirmations.shift() ?? is('asked too often'),
  };
  const end = payOnReader(reader, 'secret').then(
    () => 'paid',
    (error) => (error.mayBePaid ? 'in doubt' : error.message),
  );
  await jest.runAllTimersAsync();
  expect([await end, collectPaymentMethod.mock.calls.length, confirmations.length]).toEqual([outcome, taps, 0]);
});
