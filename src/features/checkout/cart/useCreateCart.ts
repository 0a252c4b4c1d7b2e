import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.checkout.createCart.mutationOptions>[0];

/** Sets tickets aside for the signed-in person. */
export const useCreateCart = (options?: Options) => useMutation(trpc.checkout.createCart.mutationOptions(options));
