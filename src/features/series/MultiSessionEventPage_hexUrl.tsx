import { z } from 'zod';
import { useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { strictParams } from '@/shell/navigation/params/routeParams';
import { MultiSessionEventPage } from './MultiSessionEventPage';
import { useTrackMultiSessionEventPageView } from './page/useTrackMultiSessionEventPageView';

const useShortLinkParams = strictParams(
  z.object({ hexUrl: z.string(), t: z.string().optional() }),
  'Invalid short series page search params',
);

export function MultiSessionEventPage_hexUrl() {
  const { hexUrl, t } = useShortLinkParams();
  useTrackMultiSessionEventPageView({ hexUrl, trackingLinkValue: t });
  return <MultiSessionEventPage apiResponse={useGetMultiSessionEvent({ hexUrl, t })} trackingLink={t} />;
}
