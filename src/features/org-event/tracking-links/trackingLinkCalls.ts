import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { saidOnce } from '@/services/api/saidOnce';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

export type TrackingLinkStats = RouterOutputs['events']['trackingLinks']['getTrackingLinks']['trackingLinks'][number];

export const useGetTrackingLinks = (input: { eventId: string }, options?: QueryChoices) =>
  useQuery(trpc.events.trackingLinks.getTrackingLinks.queryOptions(input, options));

export const useCreateTrackingLink = (
  options?: Parameters<typeof trpc.events.trackingLinks.createTrackingLink.mutationOptions>[0],
) =>
  useWrite(saidOnce(trpc.events.trackingLinks.createTrackingLink.mutationOptions(options)), {
    changes: ({ eventId }) => ({ trackingLinkCreated: { eventId } }),
  });
