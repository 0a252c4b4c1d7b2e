import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.groups.removePayoutMethod.mutationOptions>[0];

export const useRemovePayoutMethod = (options?: Options) =>
  useMutation(trpc.groups.removePayoutMethod.mutationOptions(options));
