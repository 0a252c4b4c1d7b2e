import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.groups.addPaymentMethod.mutationOptions>[0];

export const useAddPaymentMethod = (options?: Options) =>
  useWrite(trpc.groups.addPaymentMethod.mutationOptions(options), {
    changes: 'payoutAccountChanged',
    endsWhenShown: true,
  });
