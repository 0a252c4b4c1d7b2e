import { pluralize } from '@/domain/text';
import { DOOR_CALL } from '@/services/api/doorCalls';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useEventSearchParams } from '@/shell/navigation/params/organizer';
import type { OrderAndAccountData } from './useGetOrderAndAccountData';

type CheckIn = RouterInputs['scan']['scanItems'];

interface Options {
  retry?: (failures: number, error: unknown) => boolean;
  onSuccess?: (result: RouterOutputs['scan']['scanItems'], input: CheckIn) => void;
  onError?: (error: unknown, input: CheckIn) => void;
}

/** Tells of tickets that another door has let in a moment before, or that have changed hands. */
export function notScanned({ ticketIds }: { ticketIds: string[] }, { items }: Pick<CheckIn, 'items'>) {
  const count = items.filter(({ itemId, scanned }) => scanned && !ticketIds.includes(itemId)).length;
  return count > 0 && `${count} ${pluralize('ticket was', count, 'tickets were')} not scanned`;
}

/** Checks tickets of the route's event in or out. */
export function useScanItems({ retry, onSuccess, onError }: Options = {}) {
  const { eventId } = useEventSearchParams();

  return useWrite(
    trpc.scan.scanItems.mutationOptions({
      ...DOOR_CALL,
      retry,
      onSuccess: (result, input) => onSuccess?.(result, input),
      onError: (error, input) => onError?.(error, input),
    }),
    {
      changes: ({ orderId }) => ({ ticketsScanned: { orderId, eventId } }),
      shows({ orderId, items, from }, result) {
        // At the scanner only the server's answer lets a guest in.
        const areIn = ({ itemId }: { itemId: string }) => !!result?.ticketIds.includes(itemId);
        const shown = from === 'ticket_scanner' ? items.filter(areIn) : items;
        return [
          shownIn(trpc.order.getOrderAndAccountData.queryKey({ orderId, eventId }), (held) => withCheckIn(held, shown)),
        ];
      },
      thing: ({ orderId }) => orderId,
    },
  );
}

function withCheckIn(data: OrderAndAccountData, items: CheckIn['items']): OrderAndAccountData {
  const changed = data.order.items.map((item) => {
    const scanned = items.find(({ itemId }) => itemId === item._id)?.scanned ?? item.scanned;
    return { ...item, scanned, scannedAt: scanned ? item.scannedAt : undefined };
  });
  return { ...data, order: { ...data.order, items: changed } };
}
