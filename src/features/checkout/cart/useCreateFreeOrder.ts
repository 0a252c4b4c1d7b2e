import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useGetOrderByCartId } from '../useGetOrderByCartId';

/** Makes the order of a cart that costs nothing. It runs until the order can be read. */
export function useCreateFreeOrder(onOrdered?: (order: { cartId: string }) => void) {
  const { showFailure } = useToast();
  const [orderedCartId, setOrderedCartId] = useState<string>();

  const { mutateAsync, isPending } = useMutation(
    trpc.checkout.createFreeOrder.mutationOptions({
      onSuccess({ cartId }) {
        setOrderedCartId(cartId);
        onOrdered?.({ cartId });
      },
      onError(error, { cartId }) {
        showFailure(error, 'There was an issue securing your spot');
        setOrderedCartId(undefined);
        // It may cost something by now.
        void happened('cartChanged', { cartId });
      },
      onSettled: () => void happened('ordersChanged'),
    }),
  );
  const order = useGetOrderByCartId({ cartId: orderedCartId ?? '' }, { enabled: !!orderedCartId });
  return {
    /** Ends with the call and never fails: a toast says what went wrong. */
    create: (cart: { cartId: string }) => mutateAsync(cart).catch(() => null),
    isLoading: isPending || order.isFetching,
  };
}
