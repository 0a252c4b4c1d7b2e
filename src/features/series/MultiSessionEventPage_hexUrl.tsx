import { z } from 'zod';
import { readStrictly, useRouteParams } from '@/shell/navigation/routeParams';
import { MultiSessionEventPage } from './MultiSessionEventPage';
import { useTrackMultiSessionEventPageView } from './page/useTrackMultiSessionEventPageView';
import { useGetMultiSessionEvent } from './useGetMultiSessionEvent';

const read = readStrictly(
  z.object({ hexUrl: z.string(), t: z.string().optional() }),
  'Invalid short series page search params',
);

export function MultiSessionEventPage_hexUrl() {
  const { hexUrl, t } = useRouteParams(read);
  useTrackMultiSessionEventPageView({ hexUrl, trackingLinkValue: t });
  return <MultiSessionEventPage apiResponse={useGetMultiSessionEvent({ hexUrl, t })} trackingLink={t} />;
}
