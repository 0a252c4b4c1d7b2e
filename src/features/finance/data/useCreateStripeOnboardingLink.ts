import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.groups.createStripeOnboardingLink.mutationOptions>[0];

export const useCreateStripeOnboardingLink = (options?: Options) =>
  useMutation(trpc.groups.createStripeOnboardingLink.mutationOptions(options));
