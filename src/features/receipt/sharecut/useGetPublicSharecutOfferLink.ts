import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.sharecuts.getPublicSharecutOfferLink.mutationOptions>[0];

/** The buyer's own link for an event, which earns them a part of what it sells. */
export const useGetPublicSharecutOfferLink = (options?: Options) =>
  useWrite(trpc.sharecuts.getPublicSharecutOfferLink.mutationOptions(options), {
    changes: 'sharecutLinkMade',
  });
