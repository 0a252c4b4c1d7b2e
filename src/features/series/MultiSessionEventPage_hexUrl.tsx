import { z } from 'zod';
import { useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { readStrictly, useRouteParams } from '@/shell/navigation/params/routeParams';
import { MultiSessionEventPage } from './MultiSessionEventPage';
import { useTrackMultiSessionEventPageView } from './page/useTrackMultiSessionEventPageView';

const read = readStrictly(
  z.object({ hexUrl: z.string(), t: z.string().optional() }),
  'Invalid short series page search params',
);

export function MultiSessionEventPage_hexUrl() {
  const { hexUrl, t } = useRouteParams(read);
  useTrackMultiSessionEventPageView({ hexUrl, trackingLinkValue: t });
  return <MultiSessionEventPage apiResponse={useGetMultiSessionEvent({ hexUrl, t })} trackingLink={t} />;
}
