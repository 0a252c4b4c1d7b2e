import { judgePayment, type SheetEnd } from './paymentSheet';

const cancelled = { code: 'Canceled', message: 'The payment flow has been canceled' } as const;
const failed = { code: 'Failed', message: 'Your card was declined.' } as const;

test.each<[what: string, end: SheetEnd, outcome: string]>([
  ['paid', { status: 'Succeeded' }, 'paid'],
  ['reserved on the card', { status: 'RequiresCapture' }, 'authorised'],
  ['on its way', { status: 'Processing' }, 'unsure'],
  ['done, but the last answer got lost', {}, 'unsure'],
  ['dismissed', { error: cancelled }, 'cancelled'],
  ['declined', { error: failed }, 'failed'],
])('a payment that was %s', (_, end, outcome) => expect(judgePayment(end).outcome).toBe(outcome));
