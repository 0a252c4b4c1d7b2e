import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.sharecuts.generateAffiliation.mutationOptions>[0];

export const useGenerateAffiliation = (options?: Options) =>
  useMutation(trpc.sharecuts.generateAffiliation.mutationOptions(options));
