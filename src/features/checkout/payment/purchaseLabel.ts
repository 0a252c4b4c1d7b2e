import { pluralize } from '@/domain/text';
import type { CheckoutSummary } from '../cart';

/** What a press on the last button does. */
export function purchaseLabel({ items, total, approvalRequired }: CheckoutSummary['cartInfo']) {
  const isFree = total === 0;
  if (approvalRequired) return isFree ? 'Request to Attend' : 'Request to Purchase';
  const count = items.reduce((sum, { quantity }) => sum + quantity, 0);
  return pluralize(isFree ? 'Get ticket' : 'Purchase ticket', count);
}
