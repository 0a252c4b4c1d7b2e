import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.groups.createStripeOnboardingLink.mutationOptions>[0];

export const useCreateStripeOnboardingLink = (options?: Options) =>
  useWrite(trpc.groups.createStripeOnboardingLink.mutationOptions(options), { changes: 'nothing' });
