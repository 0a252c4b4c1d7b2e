import { z } from 'zod';
import { useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { strictParams } from '@/shell/navigation/params/routeParams';
import { MultiSessionEventPage } from './MultiSessionEventPage';
import { useTrackMultiSessionEventPageView } from './page/useTrackMultiSessionEventPageView';

const multiSessionEventPublicUrlParamSchema = z.object({ url: z.string(), t: z.string().optional() });
const useLinkParams = strictParams(multiSessionEventPublicUrlParamSchema, 'Invalid series page search params');

export function MultiSessionEventPage_url() {
  const { url, t } = useLinkParams();
  useTrackMultiSessionEventPageView({ url, trackingLinkValue: t });
  return <MultiSessionEventPage apiResponse={useGetMultiSessionEvent({ url, t })} trackingLink={t} />;
}
