import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = NonNullable<Parameters<typeof trpc.checkout.updateCart.mutationOptions>[0]>;

/**
 * Changes a cart: its answers, its promo code or the way to pay. Answers show at once; a price only ever comes from the
 * server, so the update runs until the new summary is there.
 */
export function useUpdateCart({ onSuccess, onError }: Pick<Options, 'onSuccess'> & Required<Pick<Options, 'onError'>>) {
  const client = useQueryClient();
  const summaryOf = (cartId: string) => trpc.checkout.getCheckoutSummary.queryKey({ cartId });

  return useWrite(
    trpc.checkout.updateCart.mutationOptions({
      async onMutate({ cartId, checkoutResponses }) {
        const queryKey = summaryOf(cartId);
        await client.cancelQueries({ queryKey });
        const shown = client.getQueryData(queryKey);
        if (shown && checkoutResponses) {
          const checkoutFieldsAndResponses = shown.checkoutFieldsAndResponses?.map((question) => ({
            ...question,
            ...checkoutResponses.find(({ fieldId }) => fieldId === question.fieldId),
          }));
          client.setQueryData(queryKey, { ...shown, checkoutFieldsAndResponses });
        }
        return { prevCheckoutSummaryData: shown };
      },
      onSuccess,
      onError(error, input, context, ...rest) {
        if (context?.prevCheckoutSummaryData)
          client.setQueryData(summaryOf(input.cartId), context.prevCheckoutSummaryData);
        onError(error, input, context, ...rest);
      },
    }),
    {
      changes: ({ cartId }) => ({ cartChanged: { cartId } }),
      thing: ({ cartId }) => `cart ${cartId}`,
      endsWhenShown: true,
    },
  );
}

/** Whether the price of this cart may be about to change. */
export const useIsUpdatingCart = (cartId: string) =>
  useIsMutating({
    mutationKey: trpc.checkout.updateCart.mutationKey(),
    predicate: ({ state }) =>
      (state.variables as RouterInputs['checkout']['updateCart'] | undefined)?.cartId === cartId,
  }) > 0;
