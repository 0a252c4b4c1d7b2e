import { whyWithoutCode } from './whyWithoutCode';

const kept = { isPendingOrCompletedAction: false };
const gone = { isPendingOrCompletedAction: true };
const sent = { ...gone, sentToTransferDocId: 'a transfer' };
const sold = { ...gone, returnMetadata: { status: 'completed', requestedAt: '', ticketReleaseUniqueId: '' } } as const;

test.each([
  ['a custom amount alone', [], 'There are no tickets in this order.'],
  ['sent', [sent, sent], 'These tickets were sent to somebody else.'],
  ['sent and sold', [sent, sold], 'These tickets were sent to somebody else or sold to the waitlist.'],
  ['refunded', [gone], 'These tickets were refunded.'],
  ['refunded on its way', [{ ...gone, isPendingTransfer: true, isRefunded: true }], 'These tickets were refunded.'],
  ['on its way and unpaid', [{ ...gone, isPendingTransfer: true }], 'Your code appears once everything is paid.'],
  ['sent and unpaid', [sent, kept], 'Your code appears once everything is paid.'],
])('an order without a code says why: %s', (_, tickets, reason) => {
  expect(whyWithoutCode({ tickets })).toBe(reason);
});
