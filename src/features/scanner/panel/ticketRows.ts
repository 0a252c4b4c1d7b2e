import { getScanningState, type TicketScanningState } from '@/features/org-orders/getScanningState';
import type { DisplayItem } from '@/features/org-orders/SelectableItem';
import type { OrderItem } from '@/features/org-orders/useGetOrderAndAccountData';

const FROM_THE_TOP: TicketScanningState[] = ['recentlyScanned', 'ready', 'future', 'expired', 'scanned'];

export const isReady = ({ scanningState }: DisplayItem) => scanningState === 'ready';

/** An order's tickets as the door lists them. Those that were just let in still count as `unscanned`. */
export function getTicketRows(items: OrderItem[], recentlyScannedIds: readonly string[], now: Date) {
  const rows = items.map(
    (item): DisplayItem => ({ ...item, scanningState: getScanningState(item, recentlyScannedIds, now) }),
  );
  const sorted = FROM_THE_TOP.flatMap((state) => rows.filter(({ scanningState }) => scanningState === state));
  return {
    unscanned: sorted.filter(({ scanningState }) => scanningState !== 'scanned'),
    scanned: sorted.filter(({ scanningState }) => scanningState === 'scanned'),
  };
}
