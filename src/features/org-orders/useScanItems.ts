import { pluralize } from '@/domain/text';
import { DOOR_MUTATION } from '@/services/api/doorCalls';
import { queryClient, type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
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
  const keyOf = ({ orderId }: CheckIn) => trpc.order.getOrderAndAccountData.queryKey({ orderId, eventId });

  return useWrite(
    trpc.scan.scanItems.mutationOptions({
      ...DOOR_MUTATION,
      retry,
      async onMutate(input) {
        await queryClient.cancelQueries({ queryKey: keyOf(input) });
        // At the scanner only the server's answer lets a guest in.
        if (input.from === 'ticket_scanner') return {};
        const previousData = queryClient.getQueryData(keyOf(input));
        if (previousData) queryClient.setQueryData(keyOf(input), withCheckIn(previousData, input));
        return { previousData };
      },
      onSuccess: (result, input) => onSuccess?.(result, input),
      onError(error, input, context) {
        onError?.(error, input);
        queryClient.setQueryData(keyOf(input), context?.previousData);
      },
    }),
    {
      changes: ({ orderId }) => ({ ticketsScanned: { orderId, eventId } }),
      thing: ({ orderId }) => orderId,
    },
  );
}

function withCheckIn(data: OrderAndAccountData, { items }: CheckIn): OrderAndAccountData {
  const changed = data.order.items.map((item) => {
    const scanned = items.find(({ itemId }) => itemId === item._id)?.scanned ?? item.scanned;
    return { ...item, scanned, scannedAt: scanned ? item.scannedAt : undefined };
  });
  return { ...data, order: { ...data.order, items: changed } };
}
