import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useGetOrderByCartId } from '../useGetOrderByCartId';

/** Makes the order of a cart that costs nothing. It runs until the order can be read. */
export function useCreateFreeOrder(onOrdered?: (order: { cartId: string }) => void) {
  const client = useQueryClient();
  const { showToast } = useToast();
  const [orderedCartId, setOrderedCartId] = useState<string>();

  const { mutateAsync, isPending } = useMutation(
    trpc.checkout.createFreeOrder.mutationOptions({
      onSuccess({ cartId }) {
        setOrderedCartId(cartId);
        onOrdered?.({ cartId });
      },
      onError({ message }, { cartId }) {
        showToast({ type: 'error', title: 'There was an issue securing your spot', subtitle: message });
        setOrderedCartId(undefined);
        // It may cost something by now.
        void client.invalidateQueries(trpc.checkout.getCheckoutSummary.queryFilter({ cartId }));
      },
      onSettled() {
        void client.invalidateQueries(trpc.events.getEventByUrl.pathFilter());
        void client.invalidateQueries(trpc.accounts.pathFilter());
      },
    }),
  );
  const order = useGetOrderByCartId({ cartId: orderedCartId ?? '' }, { enabled: !!orderedCartId });
  return {
    /** Ends with the call and never fails: a toast says what went wrong. */
    create: (cart: { cartId: string }) => mutateAsync(cart).catch(() => null),
    isLoading: isPending || order.isFetching,
  };
}
