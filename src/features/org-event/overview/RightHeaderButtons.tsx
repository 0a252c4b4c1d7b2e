import { ProhibitForTicketScanner } from '@/features/permissions/RequirePermissions';
import { buildEventUrl } from '@/shell/sharing/links';
import { ShareButton } from '@/ui/controls/links/ShareButton';

/** A host shares the link that counts for them. */
export const RightHeaderButtons = ({
  eventUrl,
  hostTrackingLinkValue,
}: {
  eventUrl: string;
  hostTrackingLinkValue?: string;
}) => (
  <ProhibitForTicketScanner>
    {!!eventUrl && (
      <ShareButton size={20} url={buildEventUrl({ eventUrl, trackingLink: hostTrackingLinkValue }).href} />
    )}
  </ProhibitForTicketScanner>
);
