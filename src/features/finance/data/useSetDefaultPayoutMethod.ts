import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.groups.setDefaultPayoutMethod.mutationOptions>[0];

export const useSetDefaultPayoutMethod = (options?: Options) =>
  useMutation(trpc.groups.setDefaultPayoutMethod.mutationOptions(options));
