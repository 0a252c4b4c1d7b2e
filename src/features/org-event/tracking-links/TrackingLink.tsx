import type { OrgEvent } from '@/services/api/data/useGetEvent';
import { buildEventUrl } from '@/shell/sharing/links';
import { TrackingLinkOrTextBlast } from './TrackingLinkOrTextBlast';
import type { TrackingLinkStats } from './trackingLinkCalls';

type OfEvent = { event: Pick<OrgEvent, 'url' | 'currency'> };

export const TrackingLink = ({
  trackingLink: { value, ...figures },
  event,
  loading = false,
}: OfEvent & { trackingLink: TrackingLinkStats; loading?: boolean }) => (
  <TrackingLinkOrTextBlast
    {...figures}
    name={value}
    currency={event.currency}
    link={buildEventUrl({ eventUrl: event.url, trackingLink: value }).href}
    loading={loading}
  />
);

export const TextBlast = ({ textBlast: { value, ...figures }, event }: OfEvent & { textBlast: TrackingLinkStats }) => (
  <TrackingLinkOrTextBlast {...figures} name={value} currency={event.currency} />
);
