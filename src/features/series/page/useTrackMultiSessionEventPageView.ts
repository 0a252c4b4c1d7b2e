import { useQuery } from '@tanstack/react-query';
import { type RouterInputs, trpc } from '@/services/api/trpc';

/** Counts the visits that a tracking link brings. A query, so that the same link counts once while it is fresh. */
export const useTrackMultiSessionEventPageView = (input: RouterInputs['multiSessionEvents']['trackPageView']) =>
  useQuery(
    trpc.multiSessionEvents.trackPageView.queryOptions(input, { enabled: !!input.trackingLinkValue, retry: false }),
  );
