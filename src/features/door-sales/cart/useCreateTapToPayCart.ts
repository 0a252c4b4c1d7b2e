import { useMutation } from '@tanstack/react-query';
import { DOOR_MUTATION } from '@/services/api/doorCalls';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.tapToPay.createTapToPayCart.mutationOptions>[0];

export const useCreateTapToPayCart = (options?: Options) =>
  useMutation(trpc.tapToPay.createTapToPayCart.mutationOptions({ ...DOOR_MUTATION, ...options }));
