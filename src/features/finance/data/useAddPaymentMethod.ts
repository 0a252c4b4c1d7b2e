import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.groups.addPaymentMethod.mutationOptions>[0];

export const useAddPaymentMethod = (options?: Options) =>
  useMutation(trpc.groups.addPaymentMethod.mutationOptions(options));
