import { z } from 'zod';
import { readStrictly, useRouteParams } from '@/shell/navigation/routeParams';
import { MultiSessionEventPage } from './MultiSessionEventPage';
import { useTrackMultiSessionEventPageView } from './page/useTrackMultiSessionEventPageView';
import { useGetMultiSessionEvent } from './useGetMultiSessionEvent';

const multiSessionEventPublicUrlParamSchema = z.object({ url: z.string(), t: z.string().optional() });
const read = readStrictly(multiSessionEventPublicUrlParamSchema, 'Invalid series page search params');

export function MultiSessionEventPage_url() {
  const { url, t } = useRouteParams(read);
  useTrackMultiSessionEventPageView({ url, trackingLinkValue: t });
  return <MultiSessionEventPage apiResponse={useGetMultiSessionEvent({ url, t })} trackingLink={t} />;
}
