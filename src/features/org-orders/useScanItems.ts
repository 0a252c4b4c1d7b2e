import { useMutation, useQueryClient } from '@tanstack/react-query';
import { DOOR_MUTATION } from '@/services/api/doorCalls';
import { happened } from '@/services/api/happened';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useEventSearchParams } from '@/shell/navigation/params/organizer/useEventSearchParams';
import type { OrderAndAccountData } from './useGetOrderAndAccountData';

type CheckIn = RouterInputs['scan']['scanItems'];

interface Options {
  retry?: (failures: number, error: unknown) => boolean;
  onSuccess?: (result: RouterOutputs['scan']['scanItems'], input: CheckIn) => void;
  onError?: (error: unknown, input: CheckIn) => void;
}

/** Checks tickets of the route's event in or out. */
export function useScanItems({ retry, onSuccess, onError }: Options = {}) {
  const { eventId } = useEventSearchParams();
  const client = useQueryClient();
  const keyOf = ({ orderId }: CheckIn) => trpc.order.getOrderAndAccountData.queryKey({ orderId, eventId });

  return useMutation(
    trpc.scan.scanItems.mutationOptions({
      ...DOOR_MUTATION,
      retry,
      async onMutate(input) {
        await client.cancelQueries({ queryKey: keyOf(input) });
        // At the scanner only the server's answer lets a guest in.
        if (input.from === 'ticket_scanner') return {};
        const previousData = client.getQueryData(keyOf(input));
        if (previousData) client.setQueryData(keyOf(input), withCheckIn(previousData, input));
        return { previousData };
      },
      onSuccess: (result, input) => onSuccess?.(result, input),
      onError(error, input, context) {
        onError?.(error, input);
        client.setQueryData(keyOf(input), context?.previousData);
      },
      onSettled(result) {
        if (result) void happened('ticketsScanned', { orderId: result.orderId, eventId });
      },
    }),
  );
}

function withCheckIn(data: OrderAndAccountData, { items }: CheckIn): OrderAndAccountData {
  const changed = data.order.items.map((item) => {
    const scanned = items.find(({ itemId }) => itemId === item._id)?.scanned ?? item.scanned;
    return { ...item, scanned, scannedAt: scanned ? item.scannedAt : undefined };
  });
  return { ...data, order: { ...data.order, items: changed } };
}
