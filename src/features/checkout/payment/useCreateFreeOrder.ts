import { useState } from 'react';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { getErrorCode } from '@/services/api/errors';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { isOrdered, useGetOrderByCartId } from '../cart';

interface Options {
  isRSVPEvent: boolean;
  onOrdered: (cartId: string) => void;
  /** Called when the cart costs something, or the organizer asks something: the page may have been read before that. */
  onMoreNeeded?: (cartId: string) => void;
}

/** Makes the order of a cart that costs nothing. It runs until the order can be read. */
export function useCreateFreeOrder({ isRSVPEvent, onOrdered, onMoreNeeded }: Options) {
  const { eventId } = useEventPageContext();
  const { showFailure } = useToast();
  const { trackOrderCreated } = useTrackRudderStackEvent();
  const [orderedCartId, setOrderedCartId] = useState<string>();

  const finish = ({ cartId }: { cartId: string }) => {
    setOrderedCartId(cartId);
    haptic('success');
    void trackOrderCreated(0, { params: { eventId, isRSVPEvent } });
    onOrdered(cartId);
  };
  const { mutateAsync, isPending } = useWrite(
    trpc.checkout.createFreeOrder.mutationOptions({
      onSuccess: finish,
      async onError(error, { cartId }) {
        if (!getErrorCode(error) && (await isOrdered(cartId))) return finish({ cartId });
        showFailure(error, 'There was an issue securing your spot');
        setOrderedCartId(undefined);
        if (getErrorCode(error) === 'BAD_REQUEST') onMoreNeeded?.(cartId);
      },
    }),
    {
      // The server may refuse because the cart costs something by now, so its price is read again.
      changes: ({ cartId }, order) => ({ ordersChanged: {}, ...(!order && { cartChanged: { cartId } }) }),
    },
  );
  const order = useGetOrderByCartId({ cartId: orderedCartId ?? '' }, { enabled: !!orderedCartId });
  return {
    /** Never rejects: a toast says what went wrong. */
    create: (cart: { cartId: string }) => mutateAsync(cart).catch(() => null),
    isLoading: isPending || order.isFetching,
  };
}
