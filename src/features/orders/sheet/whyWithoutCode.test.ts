import { whyWithoutCode } from './whyWithoutCode';

const kept = { isTransferred: false, isReturned: false, isCancelled: false, isRefunded: false };
const sent = { ...kept, isTransferred: true };
const sold = { ...kept, isReturned: true, isRefunded: true };

test.each([
  ['a custom amount alone', [], 'There are no tickets in this order.'],
  ['sent', [sent, sent], 'These tickets were sent to somebody else.'],
  ['sent and sold', [sent, sold], 'These tickets were sent to somebody else or sold to the waitlist.'],
  ['sent and unpaid', [sent, kept], 'Your code appears once everything is paid.'],
])('an order without a code says why: %s', (_, tickets, reason) => {
  expect(whyWithoutCode({ tickets })).toBe(reason);
});
