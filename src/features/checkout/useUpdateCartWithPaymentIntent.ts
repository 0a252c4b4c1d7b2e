import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.checkout.updateCartWithPaymentIntent.mutationOptions>[0];

/** Sets up the payment of a cart. The answer holds secrets, so nothing keeps it. */
export const useUpdateCartWithPaymentIntent = (options?: Options) =>
  useWrite(trpc.checkout.updateCartWithPaymentIntent.mutationOptions({ ...options, gcTime: 0 }), {
    changes: 'nothing',
  });
