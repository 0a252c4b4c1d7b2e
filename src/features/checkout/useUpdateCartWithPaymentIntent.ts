import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.checkout.updateCartWithPaymentIntent.mutationOptions>[0];

/** Sets up the payment of a cart. The answer holds secrets, so nothing keeps it. */
export const useUpdateCartWithPaymentIntent = (options?: Options) =>
  useMutation(trpc.checkout.updateCartWithPaymentIntent.mutationOptions({ ...options, gcTime: 0 }));
