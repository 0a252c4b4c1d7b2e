import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.checkout.createCart.mutationOptions>[0];

/** Sets tickets aside for the signed-in person. The same wish finds the same cart again. */
export const useCreateCart = (options?: Options) =>
  useWrite(trpc.checkout.createCart.mutationOptions(options), { changes: 'nothing' });
