import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.sharecuts.getPublicSharecutOfferLink.mutationOptions>[0];

/** The buyer's own link for an event, which earns them a part of what it sells. */
export const useGetPublicSharecutOfferLink = (options?: Options) =>
  useMutation(trpc.sharecuts.getPublicSharecutOfferLink.mutationOptions(options));
