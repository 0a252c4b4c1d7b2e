import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import type { EventPageData } from '@/features/event-data/useGetEventByUrl';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useMixpanel } from '@/services/telemetry/useMixpanel';

/** Counts a visit of an event's page: once for each link, until its answer leaves the cache. */
export function useTrackEventPageView(link: RouterInputs['events']['trackEventPageView'], event?: EventPageData) {
  const { trackEvent } = useMixpanel();
  const { isSuccess, isFetchedAfterMount } = useQuery(
    trpc.events.trackEventPageView.queryOptions(link, { enabled: !!event, retry: false, staleTime: 'static' }),
  );

  const track = useEffectEvent(() => {
    const sharecutEnabled = !!event?.passwordUnlocked && event.sharecutData.publicSharecutOffer !== undefined;
    void trackEvent({
      eventName: 'Mobile-  Event Page View-  Event Page',
      mixpanelEventParams: { sharecutEnabled },
    });
  });
  const isCounted = isSuccess && isFetchedAfterMount;
  useEffect(() => {
    if (isCounted) track();
  }, [isCounted]);
}
