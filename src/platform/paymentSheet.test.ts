import { judgePayment, type SheetEnd } from './paymentSheet';

const cancelled = { code: 'Canceled', message: 'The payment flow has been canceled' };
const failed = { code: 'Failed', message: 'Your card was declined.' };

test.each<[what: string, end: SheetEnd, outcome: string]>([
  ['paid', { status: 'Succeeded' }, 'paid'],
  ['paid, though the sheet was dismissed over an error', { status: 'Succeeded', error: cancelled }, 'paid'],
  ['paid in an earlier visit', { status: 'Succeeded', error: failed }, 'paid'],
  ['reserved on the card', { status: 'RequiresCapture' }, 'authorised'],
  ['on its way', { status: 'Processing', error: failed }, 'unsure'],
  ['done, but the last answer got lost', {}, 'unsure'],
  ['dismissed', { status: 'RequiresPaymentMethod', error: cancelled }, 'cancelled'],
  ['dismissed without a network', { error: cancelled }, 'cancelled'],
  ['never opened', { error: failed }, 'failed'],
])('a payment that was %s', (_, end, outcome) => expect(judgePayment(end).outcome).toBe(outcome));
