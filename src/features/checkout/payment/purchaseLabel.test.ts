import type { CheckoutSummary } from '../cart';
import { purchaseLabel } from './purchaseLabel';

test.each([
  [0, [1], false, 'Get ticket'],
  [0, [1, 2], false, 'Get tickets'],
  [0, [1], true, 'Request to Attend'],
  [20, [1], false, 'Purchase ticket'],
  [60, [3], false, 'Purchase tickets'],
  [60, [3], true, 'Request to Purchase'],
])('a cart of $%d with %j tickets (approval: %s): %s', (total, quantities, approvalRequired, label) => {
  const items = quantities.map((quantity) => ({ quantity }));
  expect(purchaseLabel({ total, items, approvalRequired } as CheckoutSummary['cartInfo'])).toBe(label);
});
