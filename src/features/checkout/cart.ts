import { keepPreviousData, skipToken, useIsMutating, useQuery, useQueryClient } from '@tanstack/react-query';
import { type RouterInputs, type RouterOutputs, trpc, trpcClient } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';

export type CartItemInput = RouterInputs['checkout']['createCart']['items'][number];

/** The cart as the server prices it. */
export type CheckoutSummary = RouterOutputs['checkout']['getCheckoutSummary'];

/** A question of the organizer with the buyer's answer. */
export type CheckoutQuestion = NonNullable<CheckoutSummary['checkoutFieldsAndResponses']>[number];

/** What the cart holds and costs. With `keepsPrevious` the last cart's answer stays while the next one is priced. */
export const useGetCheckoutSummary = (cartId: string | undefined, { keepsPrevious = true } = {}) =>
  useQuery(
    trpc.checkout.getCheckoutSummary.queryOptions(cartId ? { cartId } : skipToken, {
      placeholderData: keepsPrevious ? keepPreviousData : undefined,
      staleTime: 0,
    }),
  );

/** What analytics may know: answers, and the keys of files, stay with the organizer. */
export const withoutAnswers = ({ checkoutFieldsAndResponses, ...summary }: CheckoutSummary) => summary;

type UpdateOptions = NonNullable<Parameters<typeof trpc.checkout.updateCart.mutationOptions>[0]>;
type UpdateCallbacks = Pick<UpdateOptions, 'onSuccess'> & Required<Pick<UpdateOptions, 'onError'>>;

/**
 * Changes a cart: its answers, its promo code or the way to pay. Answers show at once; a price only ever comes from the
 * server, so the update runs until the new summary is there.
 */
export function useUpdateCart(callbacks: UpdateCallbacks) {
  const client = useQueryClient();
  const summaryOf = (cartId: string) => trpc.checkout.getCheckoutSummary.queryKey({ cartId });

  return useWrite(
    trpc.checkout.updateCart.mutationOptions({
      ...callbacks,
      // A first summary that is under way would stay, with the price from before the change.
      onMutate: ({ cartId }) =>
        client.cancelQueries({ queryKey: summaryOf(cartId), predicate: ({ state }) => state.data === undefined }),
    }),
    {
      changes: ({ cartId }) => ({ cartChanged: { cartId } }),
      shows: ({ cartId, checkoutResponses }) =>
        checkoutResponses
          ? [
              shownIn(summaryOf(cartId), (summary) => ({
                ...summary,
                checkoutFieldsAndResponses: summary.checkoutFieldsAndResponses?.map((question) => ({
                  ...question,
                  ...checkoutResponses.find(({ fieldId }) => fieldId === question.fieldId),
                })),
              })),
            ]
          : [],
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

export type PaymentIntentInfo = RouterOutputs['checkout']['updateCartWithPaymentIntent'];

type PaymentOptions = Parameters<typeof trpc.checkout.updateCartWithPaymentIntent.mutationOptions>[0];

/** Sets up the payment of a cart. The answer holds secrets, so nothing keeps it. */
export const useUpdateCartWithPaymentIntent = (options?: PaymentOptions) =>
  useWrite(trpc.checkout.updateCartWithPaymentIntent.mutationOptions({ ...options, gcTime: 0 }), {
    changes: 'nothing',
  });

/** The order of a cart, or a text as long as the order is being secured. */
export type CartOrderResult = RouterOutputs['checkout']['getOrderByCartId'];

interface OrderOptions {
  enabled?: boolean;
  retry?: false;
  trpc?: { context: { timeoutMs: number } };
  refetchInterval?: (query: { state: { data?: CartOrderResult; error: { message: string } | null } }) => number | false;
}

/** What has become of a cart. */
export const useGetOrderByCartId = (input: { cartId: string }, options?: OrderOptions) =>
  useQuery(trpc.checkout.getOrderByCartId.queryOptions(input, { staleTime: 0, ...options }));

/**
 * Whether the server has made an order or a request of this person's cart. The answer that said so may have got lost,
 * and people have waited for it long enough.
 */
export const isOrdered = (cartId: string) =>
  trpcClient.checkout.getOrderByCartId.query({ cartId }, { context: { timeoutMs: 5000 } }).then(
    (order) => typeof order === 'object' && 'eventInfo' in order,
    () => false,
  );
