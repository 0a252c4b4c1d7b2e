import type { AccountOrder } from '@/features/order-data/AccountOrder';

export type TransferStatusCounts = Record<AccountOrder['transfers']['from'][number]['status'], number>;

/** Counts the transfers that have left an order. */
export function getTransferStatusCounts({ transfers }: Pick<AccountOrder, 'transfers'>): TransferStatusCounts {
  const counts = { pending: 0, accepted: 0, cancelled: 0, declined: 0 };
  for (const { status } of transfers.from) counts[status] += 1;
  return counts;
}
